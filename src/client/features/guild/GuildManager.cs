using GameData;
using Package;

namespace Game;

/// <summary>The player's guild.</summary>
public partial class GuildManager : BaseSubSystemManager
{
    private const int FirstTitle = 515101;
    private const int NoTitle = 530308;

    public static GuildManager Instance { get; } = new();

    /// <summary>Null for who is in none.</summary>
    public GuildBaseInfo? MyGuildnfo { get; private set; }

    public MemberInfo? MyMemberInfo { get; private set; }

    private MemberTitleType.MTT? Title => MyMemberInfo is { title: [var first, ..] } ? first : null;

    /// <summary>Who has asked to be let in; null for who may not know.</summary>
    public List<ApplicantInfo>? ApplicationPlayers { get; private set; }

    /// <summary>Tasks in a turn of the guild's.</summary>
    public static int GuildTaskTurnTimes => int.TryParse(GameTables.Instance.Row<GongHuiXinXi>("TaskNum")?.value, out var number) ? number : 0;

    /// <summary>Members may be in the guild's field now.</summary>
    public bool IsGuildFieldOpen { get; private set; }

    public bool IsJoinInGuild() => MyGuildnfo != null;

    /// <summary>Empty where it has no hours.</summary>
    public string GetGuildFieldOpenTime() => (GameTables.Instance.Row<GongHuiXinXi>("QuestionTime")?.value ?? "").Replace(",", "--");

    public void SendKickOffGuildMember(long roleId) => NetworkManager.Send(new KickOffGuildMemberReq { roleId = roleId }, ServerType.Depend);

    public static string GetTitleName(MemberTitleType.MTT title) =>
        title is >= MemberTitleType.MTT.Normal and <= MemberTitleType.MTT.Manager ? Words.Of(FirstTitle + (int)title - 1) : "";

    /// <summary>The publisher counts from the top: 1 for the chairman to 4; 0 for all others.</summary>
    public int GetGuildSDKTitleID() => Title switch
    {
        MemberTitleType.MTT.Chairman => 1,
        MemberTitleType.MTT.ViceChairman => 2,
        MemberTitleType.MTT.Manager => 3,
        MemberTitleType.MTT.Normal => 4,
        _ => 0,
    };

    public string GetGuilSDKdTitleName() => Title is { } title ? GetTitleName(title) : Words.Of(NoTitle);

    /// <summary>By the member's title.</summary>
    public bool CheckMemberHasPrivilege(GuildPrivilegeState privilege)
    {
        var key = Title switch
        {
            MemberTitleType.MTT.Normal => "memberprovince",
            MemberTitleType.MTT.Chairman => "chairmanprovince",
            MemberTitleType.MTT.ViceChairman => "vicechairmanprovince",
            MemberTitleType.MTT.Manager => "directorprovince",
            _ => "",
        };
        return GameTables.Instance.Row<GongHuiXinXi>(key)?.value.Split(',').Contains($"{(int)privilege}") == true;
    }

    /// <summary>The field is closed: who is there has some seconds to read it.</summary>
    public void ShowForceExitGuildFieldUI()
    {
        const uint ReadingTime = 5000;
        var hasLeft = false;
        DialogBoxUIViewModel.Instance.ShowAsConfirm(
            GameDataUtils.GetChineseContent(621264), GameDataUtils.GetChineseContent(515052), Leave, GameDataUtils.GetChineseContent(621271));
        DialogBoxUIView.Instance!.isClick = false;
        TimerHeap.AddTimer(ReadingTime, 0, () =>
        {
            if (!hasLeft)
            {
                DialogBoxUIView.Instance?.Close();
                Leave();
            }
        });

        void Leave()
        {
            hasLeft = true;
            EventDispatcher.Broadcast(CityManagerEvent.ExitGuildField);
        }
    }

    public override void Release()
    {
        (MyGuildnfo, MyMemberInfo, ApplicationPlayers) = (null, null, null);
        IsGuildFieldOpen = false;
    }

    protected override void AddListener()
    {
        Answer<GuildInfoNty>(OnGuildInfoNty);
        Answer<QueryApplicantInfoRes>(down =>
        {
            ApplicationPlayers = down.applicants;
            EventDispatcher.Broadcast(EventNames.UpdateGuildApplication);
        });
        Answer<GuildFieldOpenStatusNty>(down =>
        {
            IsGuildFieldOpen = down.isOpen;
            ActivityCenterManager.Instance.ChangeGuildFieldActivityTip(down.isOpen);
            if (!down.isOpen && MySceneManager.Instance.IsCurrentGuildFieldScene && TownUI.IsTownUIOn())
            {
                ShowForceExitGuildFieldUI();
            }
        });
    }

    private void OnGuildInfoNty(GuildInfoNty down)
    {
        (MyGuildnfo, MyMemberInfo) = (down.baseInfo, down.memberInfo);
        ActivityCenterManager.Instance.ChangeGuildWarActivityTip(GuildWarManager.Instance.GuildWarTimeStep);
        ActivityCenterManager.Instance.ChangeGuildFieldActivityTip(IsGuildFieldOpen);
        EventDispatcher.Broadcast(EventNames.OnGuildInfoNty);
    }
}
