import {useQuery} from '@tanstack/react-query';
import {useId} from 'react';
import {useScreenResult} from '@/core/query/useScreenResult';
import {t} from '@/i18n/translate';
import {QrCodeHandler, type QrCodeHandlerContext} from '@/forms/scan/QrCodeHandler';
import {getDocumentDetialWithDocumentType} from '../details/documentDetails';
import {getDocumentNameWithDocumentType, type DocumentType} from '../details/DocumentType';
import type {DocumentRecord} from '../DocumentRecord';
import {ScannedDocumentView} from './ScannedDocumentView';

type Params = {documentType: DocumentType};

const getName = ({documentType}: Params) => getDocumentNameWithDocumentType(documentType) ?? documentType;

/** Hands back the document whose code was scanned: `new GetDocumentQrCodeHandler('BUSINESS_BILL')`. */
export class GetDocumentQrCodeHandler extends QrCodeHandler {
  readonly name: string;

  constructor(documentType: DocumentType) {
    super({documentType});
    this.name = t('components:get_document_qr_code.scan_document', {documentName: getName({documentType})});
  }

  override getView() {
    return GetDocumentQrCodeHandlerView;
  }
}

async function loadDocument(billCode: string, params: Params) {
  const detail = getDocumentDetialWithDocumentType(params.documentType);
  if (!detail) {
    throw new Error(t('components:get_document_qr_code.no_permission', {documentName: getName(params)}));
  }
  const documentKey = `${billCode}${params.documentType}QrCodeHandler`;
  const document: DocumentRecord<{billCode: string}> = {billCode, documentKey};
  return detail.getDocumentDetail(document);
}

function GetDocumentQrCodeHandlerView({
  qrCodeContent,
  queryKey,
  params,
  onRequestContineScan,
}: QrCodeHandlerContext<Params>) {
  const found = useQuery({
    queryKey: ['GetDocumentQrCodeHandler', useId()],
    queryFn: () => loadDocument(qrCodeContent, params),
  });
  const handBack = useScreenResult<DocumentRecord>(queryKey);
  return <ScannedDocumentView found={found} onLoaded={handBack} onPressContineScan={onRequestContineScan} />;
}
