import type {TLImageData} from '@/core/files/TLImageData';
import {takenPhoto} from '../../../tests/takenPhoto';
import {uploadFormImages} from './uploadFormImages';

const stored = takenPhoto('stored.jpg');
const upload = async (images: TLImageData[]) => new Map(images.map((image) => [image, stored]));

test.each([
  ['of the document', (images: TLImageData[]) => ({remark: 'x', accessories: images})],
  ['of its lines', (images: TLImageData[]) => ({items: [{id: 1}, {id: 2, images}]})],
  ['of lines in context', (images: TLImageData[]) => ({itemsValue: {estId: 3, items: [{images}]}})],
])('photos %s are uploaded before a save', async (_, toValues) => {
  expect(await uploadFormImages(toValues([takenPhoto('new.jpg')]), upload)).toEqual(toValues([stored]));
});
