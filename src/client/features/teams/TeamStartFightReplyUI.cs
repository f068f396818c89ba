using Package;

namespace Game;

/// <summary>
/// Is everybody ready? The leader sees who is, the others answer. Whoever opens it says what its buttons do, and counts the
/// seconds.
/// </summary>
public class TeamStartFightReplyUI : UIBase<TeamStartFightReplyUI>
{
    private const string MemberRow = "TeamStarFightReplyItem";
    private const int RefuseText = 500012;
    private const int AgreeText = 330019;
    private const int LevelText = 530284;

    private const int Title = 621264;
    private const int WaitText = 516125;
    private const int ReadyQuestion = 516116;
    private const int CountDownText = 516126;
    private const int CancelText = 505113;

    private readonly List<Transform> teamMemberTransList = [];
    private Text headTitleText;
    private Text coolDownText;
    private Text tipContentText;
    private ReplyButton left;
    private ReplyButton right;
    private Action? leftBtnAction;
    private Action? rightBtnAction;
    private Action? closeBtnAction;
    private ENUM_ReplyType eReplyType;

    /// <summary>What the team is asked about.</summary>
    public enum ENUM_ReplyType
    {
        EnterFight = 0,

        /// <summary>Going where several servers meet.</summary>
        EnterKuaFu = 1,

        /// <summary>A fight there.</summary>
        EnterKuaFuFight = 2,
    }

    public string HeadTitleText { get => headTitleText.Content; set => headTitleText.Content = value; }

    public string CoolDownText { get => coolDownText.Content; set => coolDownText.Content = value; }

    public string TipContentText { get => tipContentText.Content; set => tipContentText.Content = value; }

    public string LeftBtnContent { get => left.Label.Content; set => left.Label.Content = value; }

    public string RightBtnContent { get => right.Label.Content; set => right.Label.Content = value; }

    public bool LeftBtnVisibility { get => left.Button.SceneObject.ActiveSelf; set => left.Button.SceneObject.SetActive(value); }

    public bool RightBtnVisibility { get => right.Button.SceneObject.ActiveSelf; set => right.Button.SceneObject.SetActive(value); }

    public bool LeftBtnCanClick { set => left.SetEnabled(value); }

    public bool RightBtnCanClick { set => right.SetEnabled(value); }

    /// <summary>Asks the player; the leader only sees who is ready.</summary>
    /// <param name="countDown">seconds to think</param>
    /// <param name="stop">ends the count</param>
    /// <param name="answer">tells the server</param>
    /// <param name="end">the time is up, or the player has closed it</param>
    /// <returns>the count, or null where it can't be opened</returns>
    public static TimeCountDown? Ask(ENUM_ReplyType type, bool isLeader, int countDown, Action stop, Action<bool> answer, Action end)
    {
        if (LinkNavigationManager.OpenTeamStartFightReplyUI() is not { } view)
        {
            return null;
        }
        ShowSeconds(countDown);
        if (isLeader)
        {
            view.ShowAsOk(Words.Of(Title), Words.Of(WaitText), Refuse, Words.Of(CancelText), Refuse, type);
        }
        else
        {
            view.ShowAsOkAndCancel(Words.Of(Title), Words.Of(ReadyQuestion, ""), Refuse, Agree, end, type, "", "");
        }
        TimeCountDown count = null!;
        count = new TimeCountDown(countDown, TimeFormat.SECOND, () => ShowSeconds(count.GetSeconds()), end, true);
        return count;

        void ShowSeconds(int seconds) => view.CoolDownText = Words.Of(CountDownText, seconds);

        void Refuse()
        {
            stop();
            answer(false);
        }

        void Agree()
        {
            view.LeftBtnCanClick = view.RightBtnCanClick = false;
            answer(true);
        }
    }

    /// <param name="leftBtnContent">empty for the usual word, as the other one</param>
    public void ShowAsOkAndCancel(
        string title,
        string content,
        Action? leftBtnAction,
        Action? rightBtnAction,
        Action? closeBtnAction,
        ENUM_ReplyType replayType,
        string leftBtnContent,
        string rightBtnContent)
    {
        Fill(title, content, leftBtnAction, rightBtnAction, closeBtnAction, replayType, rightBtnContent);
        LeftBtnVisibility = true;
        LeftBtnContent = leftBtnContent.Length > 0 ? leftBtnContent : Words.Of(RefuseText);
    }

    public void ShowAsOk(string title, string content, Action? rightBtnAction, string rightBtnContent, Action? closeBtnAction, ENUM_ReplyType replayType)
    {
        Fill(title, content, null, rightBtnAction, closeBtnAction, replayType, rightBtnContent);
        LeftBtnVisibility = false;
    }

    public void UpdateMemberStartFightState()
    {
        var teams = TeamBasicManager.Instance;
        var team = eReplyType == ENUM_ReplyType.EnterKuaFuFight ? teams.MyTeamData_KuaFu : teams.MyTeamData;
        var members = team?.TeamRoleList ?? [];
        for (var i = 0; i < members.Count; i++)
        {
            var member = members[i];
            var isLeader = member.roleId == team!.LeaderID;
            SetMemebrItem(i, (int)member.career, member.name, member.level, isLeader || IsReady(member), isLeader);
        }
        for (var i = members.Count; i < teamMemberTransList.Count; i++)
        {
            teamMemberTransList[i].SceneObject.SetActive(false);
        }
    }

    public void SetMemebrItem(int index, int carrer, string roleName, int roleLv, bool isAgree, bool isCaptain)
    {
        if (index >= teamMemberTransList.Count)
        {
            return;
        }
        var row = teamMemberTransList[index];
        row.SceneObject.SetActive(true);
        ResourceManager.SetSprite(row.Find("Frame/ImageIcon")!.GetComponent<Image>()!, UIUtils.GetRoleSmallIcon(carrer));
        row.Find("RoleName")!.GetComponent<Text>()!.Content = roleName;
        row.Find("RoleLv")!.GetComponent<Text>()!.Content = roleLv + Words.Of(LevelText);
        row.Find("PreparedImg")!.SceneObject.SetActive(isAgree);
        row.Find("NotPreparedImg")!.SceneObject.SetActive(!isAgree);
        row.Find("ImageLeaderIcon")!.SceneObject.SetActive(isCaptain);
    }

    protected override void InitUI()
    {
        base.InitUI();
        headTitleText = FindComponent<Text>("Header");
        coolDownText = FindComponent<Text>("CoolDown");
        tipContentText = FindComponent<Text>("TipContent");
        left = FindReply("BtnLeft", () => leftBtnAction?.Invoke());
        right = FindReply("BtnRight", () => rightBtnAction?.Invoke());
        for (var i = 1; i <= TeamBasicManager.TeamMemberFullNum; i++)
        {
            teamMemberTransList.Add(FindTransform(MemberRow + i));
        }
    }

    protected override void AddListeners() => Listen(EventNames.UpdateMemberStartFightState, UpdateMemberStartFightState);

    protected override void UpdateDataUI() => LeftBtnCanClick = RightBtnCanClick = true;

    protected override void OnClickCloseBtn(SceneObject go)
    {
        closeBtnAction?.Invoke();
        base.OnClickCloseBtn(go);
    }

    private void Fill(string title, string content, Action? toLeft, Action? toRight, Action? close, ENUM_ReplyType type, string rightLabel)
    {
        (leftBtnAction, rightBtnAction, closeBtnAction, eReplyType) = (toLeft, toRight, close, type);
        (HeadTitleText, TipContentText, RightBtnVisibility) = (title, content, true);
        RightBtnContent = rightLabel.Length > 0 ? rightLabel : Words.Of(AgreeText);
        UpdateMemberStartFightState();
    }

    /// <summary>Who is away can't stop a fight; but everybody has to come along to another server.</summary>
    private bool IsReady(MemberResume member) => eReplyType == ENUM_ReplyType.EnterKuaFu
        ? KuaFuActivityManager.Instance.teamMemberEnterKuaFuReplyStateList.Exists(state => state.RoleID == member.roleId)
        : member.isOffline == 1 || TeamBasicManager.Instance.teamMemberStartFightReplyStateList.Exists(state => state.RoleID == member.roleId);

    private ReplyButton FindReply(string name, Action press)
    {
        var button = FindComponent<ButtonCustom>(name);
        button.onClickCustom = _ => press();
        return new ReplyButton(button, FindComponent<Image>(name + "Bg"), FindComponent<Text>(name + "Text"));
    }

    private sealed record ReplyButton(ButtonCustom Button, Image Background, Text Label)
    {
        public void SetEnabled(bool isEnabled)
        {
            Button.Enabled = isEnabled;
            ResourceManager.SetIconSprite(Background, isEnabled ? "button_yellow_1" : "button_gray_1");
        }
    }
}
