export const Status = { Expire: 'EXPIRE', Done: 'DONE', Pending: 'PENDING', Delete: 'DELETE' } as const;

export const CallMedium = { AudioCall: 'Audio Call', Call: 'Call', VideoCall: 'Video Call' } as const;

/** @public */
export const ContactPersonName = { OVRepresentative: 'OV Representative' } as const;

export const AppointmentTeams = { CustomerSupportTeam: 'Customer Support Team', SalesTeam: 'Sales Team' } as const;

export type Team = (typeof AppointmentTeams)[keyof typeof AppointmentTeams];
