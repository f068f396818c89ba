namespace Package;

[ProtoContract]
public class GlobalMail : Record
{
    [ProtoMember(1, IsRequired = true)] public MailSendType.MST type { get; set => field = Listed(value); }
    [ProtoMember(2)] public List<long> roleIds { get; } = [];
    [ProtoMember(3, IsRequired = true)] public MailPreset mail { get; set; }
    [ProtoMember(4)] public MailRecvCond recvCond { get; set; }
}

[ProtoContract, ForSend(440), ForRecv(440)]
public class MailNotify : Record
{
    public const short OP = 440;

    [ProtoMember(1)] public List<MailInfo> msgs { get; } = [];
}

[ProtoContract]
public class MailInfo : Record
{
    [ProtoMember(1, IsRequired = true)] public MailType.MT type { get; set => field = Listed(value); }
    [ProtoMember(2, IsRequired = true)] public long id { get; set; }
    [ProtoMember(3, IsRequired = true)] public int status { get; set; }
    [ProtoMember(4)] public DetailInfo sender { get; set; }
    [ProtoMember(5)] public List<DetailInfo> receivers { get; } = [];
    [ProtoMember(6), DefaultValue("")] public string title { get; set; } = "";
    [ProtoMember(7)] public ArticleContent content { get; set; }
    [ProtoMember(8)] public long buildDate { get; set; }
    [ProtoMember(9)] public int drawMark { get; set; }
    [ProtoMember(10)] public int endTime { get; set; }
    [ProtoMember(20), DefaultValue(-1)] public int timeoutSec { get; set; } = -1; // -1: stays
}

[ProtoContract]
public class MailType : Record
{
    public enum MT
    {
        Faction = 0,
        Private = 1,
        System = 2,
    }
}

[ProtoContract, ForSend(3773), ForRecv(3773)]
public class CheckMailReq : Record
{
    public const short OP = 3773;

    [ProtoMember(1, IsRequired = true)] public long id { get; set; }
}

[ProtoContract, ForSend(3774), ForRecv(3774)]
public class CheckMailRes : Record
{
    public const short OP = 3774;

    [ProtoMember(1)] public long id { get; set; }
    [ProtoMember(2)] public MailInfo info { get; set; }
}

[ProtoContract, ForSend(695), ForRecv(695)]
public class DrawMailAttachReq : Record
{
    public const short OP = 695;

    [ProtoMember(1, IsRequired = true)] public long id { get; set; }
    [ProtoMember(2), DefaultValue(-1)] public int pos { get; set; } = -1;
}

[ProtoContract, ForSend(697), ForRecv(697)]
public class DrawMailAttachRes : Record
{
    public const short OP = 697;

    [ProtoMember(1)] public long id { get; set; }
    [ProtoMember(2)] public List<DetailInfo> itemIds { get; } = [];
}

[ProtoContract, ForSend(804), ForRecv(804)]
public class DrawAllMailAttachReq : Record
{
    public const short OP = 804;
}

[ProtoContract, ForSend(806), ForRecv(806)]
public class DrawAllMailAttachRes : Record
{
    public const short OP = 806;

    [ProtoMember(1)] public List<long> mailIds { get; } = [];
    [ProtoMember(2)] public List<DetailInfo> itemIds { get; } = [];
}

[ProtoContract, ForSend(3775), ForRecv(3775)]
public class DelMailReq : Record
{
    public const short OP = 3775;

    [ProtoMember(1, IsRequired = true)] public long id { get; set; }
}

[ProtoContract, ForSend(3776), ForRecv(3776)]
public class DelMailRes : Record
{
    public const short OP = 3776;

    [ProtoMember(1)] public long id { get; set; }
}

[ProtoContract]
public class MailPreset : Record
{
    [ProtoMember(1), DefaultValue("")] public string title { get; set; } = "";
    [ProtoMember(2)] public ArticleContent content { get; set; }
    [ProtoMember(3)] public long startTime { get; set; }
    [ProtoMember(4)] public long endTime { get; set; }
}

[ProtoContract]
public class MailRecvCond : Record
{
    [ProtoMember(1, IsRequired = true)] public int type { get; set; }
    [ProtoMember(2)] public List<int> param { get; } = [];
}

[ProtoContract]
public class MailSendType : Record
{
    public enum MST
    {
        Broadcast = 0,
        Multicast = 1,
    }
}

[ProtoContract, ForSend(3771), ForRecv(3771)]
public class SendMailReq : Record
{
    public const short OP = 3771;

    [ProtoMember(1, IsRequired = true)] public MailInfo msg { get; set; }
}

[ProtoContract, ForSend(3772), ForRecv(3772)]
public class SendMailRes : Record
{
    public const short OP = 3772;
}

[ProtoContract]
public class ArticleContent : Record
{
    [ProtoMember(1, IsRequired = true), MayBeMissing] public string text { get; set; }
    [ProtoMember(2)] public List<DetailInfo> items { get; } = [];
}

[ProtoContract]
public class Audience : Record
{
    [ProtoMember(1, IsRequired = true)] public ChannelType.CT type { get; set => field = Listed(value); }
    [ProtoMember(2)] public long id { get; set; }
}

[ProtoContract]
public class BroadcastMail : Record
{
    [ProtoMember(1, IsRequired = true)] public long id { get; set; }
    [ProtoMember(2, IsRequired = true)] public string title { get; set; }
    [ProtoMember(3, IsRequired = true)] public ArticleContent content { get; set; }
    [ProtoMember(4)] public long startTime { get; set; }
    [ProtoMember(5)] public long endTime { get; set; }
    [ProtoMember(6)] public List<long> roleIds { get; } = [];
    [ProtoMember(7)] public MailRecvCond cond { get; set; }
    [ProtoMember(8), DefaultValue(true)] public bool allFlag { get; set; } = true;
}
