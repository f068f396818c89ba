using GameData;
using Package;

namespace Game;

/// <summary>
/// Messages that the phone shows while the game is closed. What the player wants to hear of is kept by the server; the push
/// servers find his phone by tags.
/// </summary>
public sealed partial class PushNotificationManager : BaseSubSystemManager
{
    private readonly List<ItemSetting> mItemSettings = [];
    private bool isBossItemSettings;
    private bool isSettingItemSettings;

    private PushNotificationManager()
    {
    }

    public static class PushID
    {
        public const int OFFLINE_HOOK = 1;
        public const int GUILD_BOSS = 3;
        public const int GUILD_QUESTION = 4;
        public const int HIT_MOUSE = 7;
        public const int OFFLINE_CALL = 8;
        public const int MULTI_PVP = 9;
        public const int GUILD_BATTLE = 10;
        public const int WORLD_BOSS = 14;
        public const int MEM_COLLAB = 15;
        public const int GUMU = 16;
    }

    public static class PushTag
    {
        /// <summary>On every phone.</summary>
        public const string GT_Push = "gt_push";

        public const string USER_L_GUILD_BOSS = "guildBoss";
        public const string USER_L_GUILD_QUESTION = "guildQuestion";
        public const string USER_L_HIT_MOUSE = "hitMouse";
        public const string USER_L_MULTI_PVP = "multiPvp";
        public const string USER_L_GUILD_BATTLE = "guildBattle";
        public const string USER_L_HIT_WORLD_BOSS = "worldBoss";
        public const string USER_L_MEMCOLLAB = "getPet";
        public const string USER_L_GUMU = "tombs";
    }

    public static PushNotificationManager Instance { get; } = new();

    /// <summary>The boss book has said which bosses the player follows.</summary>
    public bool IsBossItemSettings
    {
        get => isBossItemSettings;
        set
        {
            isBossItemSettings = value;
            InitSettingsToPushTags();
        }
    }

    /// <summary>The server has told the player's choices.</summary>
    public bool IsSettingItemSettings
    {
        get => isSettingItemSettings;
        set
        {
            isSettingItemSettings = value;
            InitSettingsToPushTags();
        }
    }

    private bool IsHasOpenPushSystem { get; set; }

    /// <summary>Who has chosen nothing hears of everything.</summary>
    public bool GetItemSetting(int pushId) => mItemSettings.Find(item => item.sType == pushId)?.bOpen ?? true;

    public void SetItemSetting(int pushId, bool isOn)
    {
        if (mItemSettings.Find(item => item.sType == pushId) is { } item)
        {
            item.bOpen = isOn;
        }
        else
        {
            mItemSettings.Add(new ItemSetting { sType = pushId, bOpen = isOn });
        }
    }

    public void SendSetMessagePush()
    {
        RefreshAllPushTag();
        VitalSend(new SetMessagePushReq { setting = { mItemSettings } });
    }

    /// <summary>The phone gets them once all choices are known.</summary>
    public void InitSettingsToPushTags()
    {
        if (isBossItemSettings && isSettingItemSettings)
        {
            RefreshTagsToSDK();
        }
    }

    /// <param name="limit_level">0: also before the feature has opened</param>
    public void RefreshPushTag(int pushId, string tag, int limit_level)
    {
        if (GetItemSetting(pushId) && IsPushOn(pushId) && IsSystemOn(pushId, limit_level))
        {
            SetPushTag(tag);
        }
        else
        {
            DeletePushTag(tag);
        }
    }

    public void SetPushTag(string tag) => NativeCallManager.SetPushTag(tag);

    public void DeletePushTag(string tag) => NativeCallManager.DeletePushTag(tag);

    /// <summary>Where the push servers find this phone.</summary>
    public void SendUpdateGTToken()
    {
        if (NativeCallManager.GetGTToken() is { Length: > 0 } token)
        {
            VitalSend(new UpdateGTTokenReq { gtToken = token });
        }
    }

    public void SendUpdateXGToken(string token) => VitalSend(new UpdateXGTokenReq { xgToken = token });

    /// <summary>Leads once to what the message was about that the player pressed; true when there was one.</summary>
    public bool OpenPushSystem()
    {
        if (IsHasOpenPushSystem)
        {
            return false;
        }
        IsHasOpenPushSystem = true;
        var system = NativeCallManager.GetPushID();
        if (system <= 0)
        {
            return false;
        }
        GuideManager.Instance.out_system_lock = true;
        if (!LinkNavigationManager.SystemLink(system, false, FreeGuides))
        {
            FreeGuides();
        }
        return true;

        static void FreeGuides() => GuideManager.Instance.out_system_lock = false;
    }

    public bool IsPushOn(int pushId) => Row(pushId) is { open: 1 };

    public bool IsSystemOn(int pushId, int limit_level) =>
        limit_level == 0 || (EntityWorld.Instance.EntSelf != null && Row(pushId) is { } row && SystemOpenManager.IsSystemOn(row.sysId));

    /// <summary>Nobody else sends it.</summary>
    public bool IsLocalPushOn(int pushId) =>
        Row(pushId) is { open: 1 } row && (Application.Platform == Platform.IPhone ? row.serverPush_ios : row.serverPush) == 0;

    public override void Release() => isBossItemSettings = isSettingItemSettings = false;

    protected override void AddListener()
    {
        Answer<MessagePushSettingPush>(down =>
        {
            if (!isSettingItemSettings)
            {
                mItemSettings.Clear(); // the last role's; its open settings may have put them back while it left
            }
            down.setting.ForEach(item => SetItemSetting(item.sType, item.bOpen));
            IsSettingItemSettings = true;
        });
        Answer<SetMessagePushRes>(static _ => { });
        Answer<UpdateXGTokenRes>(static _ => { });
    }

    private static TuiSongTongZhi? Row(int pushId) => GameTables.Instance.Row<TuiSongTongZhi>(pushId);

    private void RefreshTagsToSDK()
    {
        if (EntityWorld.Instance.EntSelf == null)
        {
            return;
        }
        RefreshAllPushTag();
        SetPushTag(PushTag.GT_Push);
        NativeCallManager.SetGTTags();
    }

    private void RefreshAllPushTag()
    {
        RefreshPushTag(PushID.MULTI_PVP, PushTag.USER_L_MULTI_PVP, 0);
        RefreshPushTag(PushID.GUILD_BATTLE, PushTag.USER_L_GUILD_BATTLE, 0);
        RefreshPushTag(PushID.GUILD_QUESTION, PushTag.USER_L_GUILD_QUESTION, 0);
        RefreshPushTag(PushID.GUILD_BOSS, PushTag.USER_L_GUILD_BOSS, 0);
        RefreshPushTag(PushID.HIT_MOUSE, PushTag.USER_L_HIT_MOUSE, 0);
        RefreshPushTag(PushID.WORLD_BOSS, PushTag.USER_L_HIT_WORLD_BOSS, 0);
        RefreshPushTag(PushID.MEM_COLLAB, PushTag.USER_L_MEMCOLLAB, 0);
        RefreshPushTag(PushID.GUMU, PushTag.USER_L_GUMU, 0);
        BossBookManager.Instance.RefreshBossPushTag();
    }
}
