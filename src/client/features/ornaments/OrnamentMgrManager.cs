using Package;

namespace Game;

/// <summary>
/// Crowns, magic weapons and halos: the server says which ones the role has, how far they have grown, what washing has
/// brought them, and which stones they hold.
/// </summary>
public partial class OrnamentMgrManager : BaseSubSystemManager
{
    private const int Stone = 13; // first type

    public static OrnamentMgrManager Instance { get; } = new();

    /// <summary>All that there are, also those that the role lacks.</summary>
    public List<magicInformation> magicList { get; private set; } = [];

    /// <summary>Looked at now.</summary>
    public int CurMagicID { get; private set; }

    /// <summary>Of the ornament that was asked for last.</summary>
    public MagicWashInfoRes? WashInfo { get; private set; }

    /// <summary>Of the ornament that was asked for last.</summary>
    public MagicInlayStoneInfoRes? StoneInfo { get; private set; }

    public enum OrnamentType
    {
        Crown = 1,
        MagicWeapon = 2,
        Halo = 3,
    }

    public enum EWashType
    {
        /// <summary>Its result waits until it is kept.</summary>
        ePuTongWash = 0,
        eGaoJiWash = 1,
    }

    public enum eMagicWashSaveOrGiveUpReqType
    {
        Save = 0,
        GiveUp = 1,
    }

    public static class EventNames
    {
        /// <summary>What the role has, or what one of them is.</summary>
        public const string Changed = "OrnamentMgrManager.Changed";

        /// <summary>Takes the ornament that has risen.</summary>
        public const string MagicUpLvRes = "OrnamentMgrManager.MagicUpLvRes";

        public const string MagicActivationRes = "OrnamentMgrManager.MagicActivationRes";

        /// <summary>Another wash, or another ornament's.</summary>
        public const string MagicWashInfoRes = "OrnamentMgrManager._MagicWashInfoRes";

        /// <summary>Takes the slot that has changed, -1 for another ornament's.</summary>
        public const string MagicInlayStoneInfoRes = "OrnamentMgrManager._MagicInlayStoneInfoRes";
    }

    public magicInformation? Find(int id) => magicList.Find(magic => magic.magicId == id);

    public bool IsCurMagicHad => Find(CurMagicID) is { isHave: true };

    /// <summary>The bag has a stone for a slot that is empty.</summary>
    public bool CheckBadge() => StoneInfo is { } info && info.stoneInfo.Exists(static slot => slot is { isOpen: true, itemId: < 1 })
        && info.canInlayType.Exists(static type => BackpackManager.Instance.GetGoodByType(Stone, type).Count > 0);

    /// <summary>Its answer opens the window.</summary>
    public void MagicInfoReq(int magicType) => VitalSend(new MagicInfoReq { magicType = magicType });

    public void MagicActivationReq(int magicId) => VitalSend(new MagicActivationReq { magicId = magicId });

    public void MagicUpLvReq(int magicId) => VitalSend(new MagicUpLvReq { magicId = magicId });

    public void Send_MagicWashInfoReq(int magicId)
    {
        (WashInfo, CurMagicID) = (null, magicId);
        EventDispatcher.Broadcast(EventNames.MagicWashInfoRes);
        if (IsCurMagicHad && SystemOpenManager.IsSystemOn(SystemID.MagicWashFun))
        {
            Ask(new MagicWashInfoReq { magicId = magicId });
        }
    }

    public void Send_MagicWashReq(int magicId, EWashType operateType, int washNum) =>
        VitalSend(new MagicWashReq { magicId = magicId, operateType = (int)operateType, washNum = washNum });

    public void Send_MagicWashSaveOrGiveUpReq(int magicId, eMagicWashSaveOrGiveUpReqType operateType) =>
        VitalSend(new MagicWashSaveOrGiveUpReq { magicId = magicId, operateType = (int)operateType });

    public void Send_MagicInlayStoneInfoReq(int magicId)
    {
        StoneInfo = null;
        EventDispatcher.Broadcast(EventNames.MagicInlayStoneInfoRes, -1);
        if (Find(magicId) is { isHave: true } && SystemOpenManager.IsSystemOn(SystemID.MagicEmbedFun))
        {
            Ask(new MagicInlayStoneInfoReq { magicId = magicId });
        }
    }

    public override void Release()
    {
        magicList = [];
        (WashInfo, StoneInfo, CurMagicID) = (null, null, 0);
    }

    protected override void AddListener()
    {
        Answer<PushAddMagicInfo>(down =>
        {
            Replace(down.magic);
            if (down.magic.magicId == CurMagicID)
            {
                Send_MagicWashInfoReq(CurMagicID); // nothing was asked while it wasn't there
                Send_MagicInlayStoneInfoReq(CurMagicID);
            }
            RideObtainUIView.RefreshOrnamentUI(down.magic.magicId, down.magic.magicLv, "");
        });
        Answer<PushAddMagicFailInfo>(static down =>
        {
            if (down.magicItemId > 0 && Words.Of(down.textId) is { Length: > 0 } format)
            {
                RideObtainUIView.RefreshOrnamentUI(
                    down.magicItemId, 0, string.Format(format, Words.Of(down.magicNameId), GameDataUtils.GetItemName(down.itemNameId, true), down.itemNum));
            }
        });
        Answer<MagicInfoRes>(down =>
        {
            magicList = down.magicList;
            if (!UIManagerControl.Instance.IsOpen("OrnamentMgrUI"))
            {
                OrnamentMgrUI.OpenView();
            }
        });
        NetworkManager.AddListenEvent<MagicUpLvRes>(OnResMagicUpLvRes, ServerType.Data);
        Answer<MagicActivationRes>(OnResMagicActivationRes);
        Answer<MagicWashInfoRes>(down =>
        {
            if (down.magicId == CurMagicID) // or the player has turned to another one meanwhile
            {
                WashInfo = down;
                EventDispatcher.Broadcast(EventNames.MagicWashInfoRes);
            }
        });
        NetworkManager.AddListenEvent<MagicWashRes>(OnMagicWashRes, ServerType.Data);
        Answer<MagicWashSaveOrGiveUpRes>(down => ShowWash(down.magicId, down.washInfo));
        Answer<MagicInlayStoneInfoRes>(down =>
        {
            if (down.magicId == CurMagicID)
            {
                StoneInfo = down;
                EventDispatcher.Broadcast(EventNames.MagicInlayStoneInfoRes, -1);
            }
        });
        Answer<MagicInlayOrRemoveStoneRes>(OnMagicInlayOrRemoveStoneRes);
    }

    private void Replace(magicInformation news)
    {
        magicList.RemoveAll(magic => magic.magicId == news.magicId);
        magicList.Add(news);
        EventDispatcher.Broadcast(EventNames.Changed);
    }

    private void OnResMagicUpLvRes(short state, MagicUpLvRes? down)
    {
        if (state != Status.SUCCESS || down == null)
        {
            StateManager.Instance.StateShow(state, down?.notEnoughItemId ?? 0);
            return;
        }
        Replace(down.magic);
        EventDispatcher.Broadcast(EventNames.MagicUpLvRes, down.magic.magicId);
    }

    private void OnResMagicActivationRes(MagicActivationRes down)
    {
        Find(down.lastMagicId)?.magicActivation = false;
        Find(down.magicId)?.magicActivation = true;
        EventDispatcher.Broadcast(EventNames.Changed);
        EventDispatcher.Broadcast(EventNames.MagicActivationRes);
    }

    private void OnMagicWashRes(short state, MagicWashRes? down)
    {
        if (state != Status.SUCCESS || down == null)
        {
            StateManager.Instance.StateShow(state, down?.notEnoughItemId ?? 0);
            return;
        }
        if (WashInfo?.magicId != down.magicId)
        {
            return;
        }
        var wash = WashInfo.washInfo;
        var isKept = down.washType == (int)EWashType.eGaoJiWash;
        var attributes = isKept ? wash.curAllAttr : wash.nextAllAttr;
        attributes.Clear();
        attributes.AddRange(down.washAllAttr);
        (wash.curFight, wash.nextFight) = isKept ? (down.washFight, wash.nextFight) : (wash.curFight, down.washFight);
        ShowWash(down.magicId, wash);
    }

    private void ShowWash(int magicId, magicWashInfo wash)
    {
        if (WashInfo?.magicId == magicId)
        {
            WashInfo.washInfo = wash;
            EventDispatcher.Broadcast(EventNames.MagicWashInfoRes);
        }
    }

    private void OnMagicInlayOrRemoveStoneRes(MagicInlayOrRemoveStoneRes down)
    {
        var answer = new MagicInlayStoneInfoRes
        {
            magicId = down.magicId,
            canInlayType = { down.canInlayType },
            stoneInfo = { down.stoneInfo },
            tatolAttr = { down.tatolAttr },
        };
        if (StoneInfo?.magicId == down.magicId)
        {
            StoneInfo = answer;
            EventDispatcher.Broadcast(EventNames.MagicInlayStoneInfoRes, down.index);
        }
    }
}
