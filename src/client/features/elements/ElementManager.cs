using GameData;
using Package;

namespace Game;

/// <summary>Mastery of earth, fire, water and lightning, six arts each. The server says which one can be raised next.</summary>
public class ElementManager : BaseSubSystemManager
{
    private const int Types = 4;

    public static ElementManager Instance { get; } = new();

    public List<ElementInfo> elementInfos { get; private set; } = [];

    public static int MakeElementID(int elementType, int elementSubType) => (elementType << 16) | elementSubType;

    public static (int Type, int SubType) ParseElementID(int elementid) => ((int)((uint)elementid >> 16), elementid & 0xFFFF);

    /// <summary>What one of its levels takes and gives.</summary>
    public static YuanSuShuXing? Row(int type, int subType, int level) =>
        DataReader<YuanSuShuXing>.DataList.Find(row => row.type == type && row.subType == subType && row.lv == level);

    public ElementInfo? Find(int type, int subType) => elementInfos.Find(info => info.elemId == MakeElementID(type, subType));

    public void SendElementUpReq(int elemTypeParm, int subElemTypeParm) =>
        VitalSend(new ElementUpReq { elemId = MakeElementID(elemTypeParm, subElemTypeParm) });

    /// <summary>Which types from 1 on have something that the bag can pay for.</summary>
    public Dictionary<int, bool> CheckElementTypesCanUpdate() =>
        Enumerable.Range(1, Types).ToDictionary(static type => type, type => elementInfos.Exists(info => ParseElementID(info.elemId).Type == type && CanPay(info)));

    public bool CheckAllCanUpdate() => elementInfos.Exists(CanPay);

    public override void Release() => elementInfos = [];

    protected override void AddListener()
    {
        Answer<ElementLoginPush>(down => elementInfos = down.elems);
        Answer<ElementChangedNty>(down => down.elems.ForEach(Change));
        NetworkManager.AddListenEvent<ElementUpRes>(OnGetElementUpRes, ServerType.Data);
    }

    private static bool CanPay(ElementInfo info)
    {
        var (type, subType) = ParseElementID(info.elemId);
        return info.upgradable && Row(type, subType, info.elemLv + 1) is { itemId: [var item, ..], itemNum: [var count, ..] }
            && BackpackManager.Instance.OnGetGoodCount(item) >= count;
    }

    private void OnGetElementUpRes(short state, ElementUpRes? down)
    {
        if (state == Status.SUCCESS)
        {
            EventDispatcher.Broadcast(EventNames.OnGetElementChangedNty);
        }
        else
        {
            StateManager.Instance.StateShow(state, 0);
        }
    }

    private void Change(ElementInfo news)
    {
        if (elementInfos.Find(info => info.elemId == news.elemId) is not { } known)
        {
            return;
        }
        var (type, subType) = ParseElementID(news.elemId);
        var hasOpened = known.upgradable != news.upgradable && news.elemLv == 0;
        var hasRisen = known.elemLv != news.elemLv;
        (known.elemLv, known.upgradable) = (news.elemLv, news.upgradable);
        if (hasRisen)
        {
            EventDispatcher.Broadcast(EventNames.ElementUpgrade, type, subType);
        }
        if (hasOpened)
        {
            EventDispatcher.Broadcast(EventNames.ElementUnLock, type, subType);
        }
    }
}
