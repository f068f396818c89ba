using PushID = Game.PushNotificationManager.PushID;

namespace Game;

/// <summary>Picture, sound and names to the player's taste, and what his phone tells him. It offers only what changes something here.</summary>
public class SettingUIView : UIBase<SettingUIView>
{
    private const int FirstMessageName = 530485;

    /// <summary>In the order of their places and names.</summary>
    private static readonly int[] Messages =
    [
        PushID.MULTI_PVP, PushID.GUILD_BATTLE, PushID.HIT_MOUSE, PushID.WORLD_BOSS, PushID.MEM_COLLAB, PushID.GUMU,
        PushID.OFFLINE_HOOK, PushID.GUILD_QUESTION, PushID.GUILD_BOSS,
    ];

    private readonly List<SettingToggle> mSettingToggles = [];

    protected override void InitUI()
    {
        base.InitUI();
        for (var i = 0; i < Messages.Length; i++)
        {
            mSettingToggles.Add(Make(i));
        }
        On("BtnClose", Close);
        On("ButtonSwtich", () =>
        {
            SendMessageChoices(); // when the account goes, the link to the server has gone before this view
            SDKManager.AskToSwitchAccount();
        });
        On("ButtonGiftExchange", LinkNavigationManager.OpenGiftExchangeUI);
        On("ButtonCustomerService", SDKManager.Instance.OpenKF);
    }

    protected override void DataBinding()
    {
        BindVisible("SystemSetting01", nameof(SettingUIViewModel.SystemSetting01On));
        BindVisible("PushSetting", nameof(SettingUIViewModel.PushSettingOn));
        BindVisible("Finer", nameof(SettingUIViewModel.IsPostProcessOn));
        BindVisible("Widths", nameof(SettingUIViewModel.IsResolutionOff));
        foreach (var (widget, member) in Switches)
        {
            BindToggle(widget, member).OffWhenDisable = false;
        }
    }

    protected override void UpdateDataUI()
    {
        ShowPart("ButtonGiftExchange", !SystemConfig.IsAudit);
        ShowPart("ButtonCustomerService", SDKManager.Instance.HasSDK());
        ShowPart("Resolution", Application.Platform is Platform.Android or Platform.IPhone);
        SetText("TxRoleID", $"ID: {EntityWorld.Instance.EntSelf?.ID}");
        mSettingToggles.ForEach(static toggle => toggle.SetToggle(PushNotificationManager.Instance.GetItemSetting(toggle.m_pushId)));
    }

    protected override void OnDisable()
    {
        base.OnDisable();
        SendMessageChoices();
    }

    private static readonly (string Widget, string Member)[] Switches =
    [
        ("BTSystemSetting01", nameof(SettingUIViewModel.SystemSetting01On)),
        ("BTPushSetting", nameof(SettingUIViewModel.PushSettingOn)),
        ("GuideOn", nameof(SettingUIViewModel.IsGuideOn)),
        ("PostProcessOn", nameof(SettingUIViewModel.IsPostProcessOn)),
        ("PP_MotionBlurOn", nameof(SettingUIViewModel.PP_MotionBlurOn)),
        ("PP_BloomOn", nameof(SettingUIViewModel.PP_BloomOn)),
        ("ResolutionOn", nameof(SettingUIViewModel.IsResolutionOff)),
        ("ResolutionOn1", nameof(SettingUIViewModel.ResolutionOn1)),
        ("ResolutionOn2", nameof(SettingUIViewModel.ResolutionOn2)),
        ("ResolutionOn3", nameof(SettingUIViewModel.ResolutionOn3)),
        ("LOD1", nameof(SettingUIViewModel.IsLOD1On)),
        ("LOD2", nameof(SettingUIViewModel.IsLOD2On)),
        ("LOD3", nameof(SettingUIViewModel.IsLOD3On)),
        ("AAOn1", nameof(SettingUIViewModel.AAOn0)),
        ("AAOn2", nameof(SettingUIViewModel.AAOn2)),
        ("AAOn3", nameof(SettingUIViewModel.AAOn4)),
        ("AAOn4", nameof(SettingUIViewModel.AAOn8)),
        ("MusicOn", nameof(SettingUIViewModel.IsMusicOn)),
        ("HeadInfoOn", nameof(SettingUIViewModel.IsHeadInfoOn)),
        ("ManNumOn", nameof(SettingUIViewModel.IsManNumOn)),
    ];

    private void SendMessageChoices()
    {
        mSettingToggles.ForEach(static toggle => PushNotificationManager.Instance.SetItemSetting(toggle.m_pushId, toggle.IsOn));
        PushNotificationManager.Instance.SendSetMessagePush();
    }

    private SettingToggle Make(int index)
    {
        var made = ResourceManager.GetInstantiate2Prefab(nameof(SettingToggle))!;
        ViewTools.SetParent(FindTransform($"PushOn0{index + 1}"), made, true);
        var toggle = made.GetComponent<SettingToggle>()!;
        toggle.SetSettingType(Messages[index]);
        toggle.SetName(Words.Of(FirstMessageName + index));
        return toggle;
    }
}
