namespace Game;

/// <summary>The hall of the server that several share. Closing it leads home.</summary>
public class KuaFuUI : UIBase<KuaFuUI>
{
    private const int SystemNameText = 286100104;
    private const int LeaveQuestion = 201305081;
    private const int StayButton = 50742;
    private const int LeaveButton = 621599;

    /// <summary>Each button with its activity, its name and the view behind it.</summary>
    private static readonly (string Button, int Activity, int Name)[] Houses =
    [
        ("GuildWarBtn", 1, 650076),
        ("JJCBtn", 2, 650012),
        ("RYZCBtn", 3, 650081),
        ("GMMZBtn", 4, 300030),
        ("BossBtn", 5, 288000301),
    ];

    private readonly List<Text> timeActivityTextList = [];

    protected override void InitUI()
    {
        base.InitUI();
        SetText("SystemName", Words.Of(SystemNameText));
        On("BtnClose", AskToLeave);
        for (var i = 0; i < Houses.Length; i++)
        {
            var (button, activity, name) = Houses[i];
            timeActivityTextList.Add(FindComponent<Text>($"ActivityTimeItem{i}"));
            FindTransform(button).Find("Plate/Text")!.GetComponent<Text>()!.Content = Words.Of(name);
            On(button, () => KuaFuActivityManager.Instance.SendEnterKuaFuServerReq(activity, ""));
        }
    }

    protected override void OnEnable()
    {
        base.OnEnable();
        foreach (var (text, activity) in timeActivityTextList.Zip(KuaFuActivityManager.Instance.KuaFuActivityList ?? []))
        {
            text.Content = KuaFuActivityManager.Instance.GetFormatOpenTime(activity);
        }
        EventDispatcher.Broadcast(EventNames.ShowKuaFuUI, true);
    }

    protected override void OnDisable()
    {
        base.OnDisable();
        EventDispatcher.Broadcast(EventNames.ShowKuaFuUI, false);
    }

    private void AskToLeave() => Dialog.Ask(
        LeaveQuestion,
        () =>
        {
            KuaFuActivityManager.Instance.ShutKuaFuServer();
            Close();
        },
        yesButton: LeaveButton,
        noButton: StayButton,
        canTapAway: false);
}
