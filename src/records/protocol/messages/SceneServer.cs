namespace Package;

[ProtoContract]
public class SceneServerInfo : Record
{
    [ProtoMember(1, IsRequired = true)] public int serverId { get; set; }
    [ProtoMember(2), DefaultValue("server")] public string serverName { get; set; } = "server";
    [ProtoMember(3, IsRequired = true)] public string host { get; set; }
    [ProtoMember(4, IsRequired = true)] public int port { get; set; }
    [ProtoMember(5, IsRequired = true)] public ServerStatusType status { get; set => field = Listed(value); }
    [ProtoMember(6), DefaultValue("")] public string host2 { get; set; } = "";

    public enum ServerStatusType
    {
        Busy = 1,
        Smoothly = 2,
    }
}

[ProtoContract]
public class SceneStartNty : Record
{
    [ProtoMember(1, IsRequired = true)] public SceneServerInfo serverInfo { get; set; }
}

[ProtoContract]
public class SceneStartRes : Record;

[ProtoContract]
public class SceneAppConnectSuccessNty : Record
{
    [ProtoMember(1), DefaultValue("")] public string appName { get; set; } = "";
}

[ProtoContract]
public class SceneAppHeartBeatNotice : Record;

[ProtoContract]
public class SceneAppHeartBeatRes : Record;

[ProtoContract, ForSend(159), ForRecv(159)]
public class SaveVideoToScene : Record
{
    public const short OP = 159;

    [ProtoMember(1, IsRequired = true)] public long videoUId { get; set; }
    [ProtoMember(2, OverwriteList = true)] public byte[] videoData { get; set; }
}
