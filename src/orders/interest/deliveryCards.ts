import {StringUtils} from '@/core/util/StringUtils';
import {textsBelow} from '@/i18n/textsBelow';
import {createDocumentCard} from '@/documents/cards/createCard';
import {DocumentContentUtils} from '@/documents/display/DocumentContentUtils';
import type {BusinessOrder} from '../yeWu/BusinessOrder';

const {getLadiTypeName, nameWithPhone} = DocumentContentUtils;
const {createBusinessBillCompletionBadge, createBusinessBillDeliverBadge, createYeWuDanTypeBadge} =
  DocumentContentUtils;

/** An order as those see it who bring the goods: to whom, where and how. The titles come in the order of the rows. */
const getContent = (order: BusinessOrder, titles: string[]) => ({
  code: order.billCode,
  heading: order.customerName,
  rows: [
    {desc: order.orderDate},
    {desc: order.deliverDate},
    {desc: order.description},
    {desc: nameWithPhone(order.linkman, order.phone)},
    {desc: order.deliverAreaName},
    {place: {address: order.address, lat: order.lat, lng: order.lng}},
    {desc: StringUtils.join(' ', order.ladingRequire, getLadiTypeName(order.ladiType))},
  ].map((row, i) => ({title: titles[i] ?? '', ...row})),
});

const text = textsBelow('components:tl_ye_wu_item_shy');

export const YeWuListItemSHY = createDocumentCard<BusinessOrder>((order) => ({
  ...getContent(order, [
    text('order_date'),
    text('delivery_date'),
    text('summary'),
    text('contact'),
    text('delivery_area'),
    text('address'),
    text('pickup_requirements'),
  ]),
  badges: [createBusinessBillCompletionBadge(order.completed), createYeWuDanTypeBadge(order.billType)],
}));

const shipmentText = textsBelow('components:business_bill');

export const YeWuListItemJTCH = createDocumentCard<BusinessOrder>((order) => ({
  ...getContent(
    order,
    [
      shipmentText('order_date'),
      shipmentText('deliver_date'),
      shipmentText('summary'),
      shipmentText('contact_person'),
      shipmentText('delivery_area'),
      shipmentText('address'),
      shipmentText('pickup_requirements'),
    ].map((title) => `${title}：`),
  ),
  badges: [
    createBusinessBillCompletionBadge(order.completed),
    createBusinessBillDeliverBadge(order.delivered),
    createYeWuDanTypeBadge(order.billType),
  ],
}));
