using GameData;
using Package;

namespace Game;

/// <summary>What the members of the guild leave to each other, and what the player may take of it.</summary>
public partial class GuildStorageManager : BaseSubSystemManager
{
    private const int ExchangedText = 530070;
    private const int DonatedText = 530071;
    private const int BrokenUpText = 530072;
    private const int Orange = 5;
    private const int Red = 6;

    public static GuildStorageManager Instance { get; } = new();

    /// <summary>Both as last sent; null before the storage was opened.</summary>
    public GuildStorageInfo? GuildStorageInfo { get; private set; }

    public PersonalInfo? GuildStoragePersonalInfo { get; private set; }

    public override void Release() => (GuildStorageInfo, GuildStoragePersonalInfo) = (null, null);

    public void SendQueryGuildStorageInfoReq() => Ask(new QueryGuildStorageInfoReq());

    /// <summary>Takes a piece of equipment or so many of a thing.</summary>
    public void SendGuildStorageExchangeReq(EquipBriefInfo? equip, ItemBriefInfo? item) =>
        VitalSend(new GuildStorageExchangeReq { equip = equip, item = item });

    public void SendGuildStorageDonateEquipReq(List<EquipBriefInfo> equips)
    {
        VitalSend(new GuildStorageDonateEquipReq { equips = { equips } });
    }

    public void SendGuildStorageDecomposeEquipReq(List<EquipBriefInfo> equips)
    {
        if (equips.Count == 0)
        {
            return;
        }
        VitalSend(new GuildStorageDecomposeEquipReq { equips = { equips } });
    }

    /// <summary>A piece, as requests name it.</summary>
    public static EquipBriefInfo Brief(long equipId, int cfgId) =>
        new() { equipId = equipId, position = GameTables.Instance.Row<zZhuangBeiPeiZhiBiao>(cfgId)?.position ?? 0 };

    /// <summary>The newest first.</summary>
    public static List<GuildLogTrace> GetGuildStorageLogList(List<GuildLogTrace> log)
    {
        log.Sort(GuildStorageLogListSort);
        return log;
    }

    public List<EquipSimpleInfo> GetSelectDecomposeEquips(List<int> ids) => [.. ids.SelectMany(GetSelectDecomposeEquipByID)];

    /// <summary>The stored pieces of a kind that is broken up at once.</summary>
    /// <param name="id">1 and 2 for orange, 3 and 4 for red ones with two or three of the best attributes</param>
    public List<EquipSimpleInfo> GetSelectDecomposeEquipByID(int id)
    {
        var (color, best) = id switch
        {
            1 => (Orange, 2),
            2 => (Orange, 3),
            3 => (Red, 2),
            _ => (Red, 3),
        };
        return [.. (GuildStorageInfo?.equipsInfo ?? []).Where(piece => GameTables.Instance.Row<Items>(piece.cfgId)?.color == color && CountBest(piece) == best)];
    }

    /// <summary>Attributes as good as they can be.</summary>
    public static int CountBest(EquipSimpleInfo piece) => piece.excellentAttrs.Count(static attr => attr is { attrId: >= 1, color: >= 1 });

    /// <summary>What breaking up these pieces brings the guild.</summary>
    public int GetDecomposeEquipTotalGuildFund(List<int> cfgIds) => StorageRules.Fund(GameTables.Instance, cfgIds);

    /// <summary>What the storage counts for these pieces.</summary>
    /// <param name="isDonation">given, not taken</param>
    public int GetEquipsTotalPoint(List<int> cfgIds, bool isDonation) => StorageRules.Points(GameTables.Instance, cfgIds, isDonation);

    /// <summary>The points for one of the things that are no equipment.</summary>
    public static int GetSpecialItemChangePoint() => GuildManager.NumbersOf("wareHouseProps", ';').ElementAtOrDefault(2);

    protected override void AddListener()
    {
        Answer<GuildStorageChangeNty>(down => Keep(down.storageInfos, GuildStoragePersonalInfo));
        Answer<QueryGuildStorageInfoRes>(down => Keep(down.storageInfos, down.personalInfo));
        AnswerAndTell<GuildStorageExchangeRes>(ExchangedText, down => Keep(GuildStorageInfo, down.personalInfo));
        AnswerAndTell<GuildStorageDonateEquipRes>(DonatedText, down =>
        {
            EquipmentManager.Instance.RemoveGuildStorageDonateEquips(down.donateEquipIds);
            Keep(GuildStorageInfo, down.personalInfo);
        });
        AnswerAndTell<GuildStorageDecomposeEquipRes>(BrokenUpText, static _ => { });
        Listen(EventNames.OnDissolveGuildRes, Release);
    }

    private static int GuildStorageLogListSort(GuildLogTrace one, GuildLogTrace other) => other.logTimeUtc.CompareTo(one.logTimeUtc);

    /// <summary>Says that it has worked, also where the answer is empty.</summary>
    private static void AnswerAndTell<T>(int text, Action<T> handler) where T : class =>
        NetworkManager.AddListenEvent<T>(
            (state, down) =>
            {
                if (state != Status.SUCCESS)
                {
                    StateManager.Instance.StateShow(state, 0);
                    return;
                }
                if (down != null)
                {
                    handler(down);
                }
                Toast.Show(text);
            },
            ServerType.Data);

    private void Keep(GuildStorageInfo? storage, PersonalInfo? account)
    {
        (GuildStorageInfo, GuildStoragePersonalInfo) = (storage, account);
        EventDispatcher.Broadcast(EventNames.OnQueryGuildStorageInfoRes);
    }
}
