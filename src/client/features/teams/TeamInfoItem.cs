/*
 * Draws one team as a row with its level range, its members and a join button that is locked while
 * a countdown runs. RefreshUI fills the row and takes over what is left of the wait from
 * TeamBasicManager, so a reused row shows the right countdown for its new team. An event can start
 * the wait anew, Update counts it down, and StopTimer ends it here and in the manager. All changes
 * of the countdown's state start in Wait.
 */
using Package;

namespace Game;

/// <summary>A team in the hall: who is in it, and the way to ask for a place. Its button counts the seconds until it can be asked again.</summary>
public class TeamInfoItem : BaseUIBehaviour
{
    private const int JoinText = 530382;
    private const int LevelText = 530284;
    private const int Millisecond = 1000;

    private readonly List<Transform> memberTransformList = [];
    private TeamBaseInfo? myTeamBaseInfo;

    /// <summary>Has been asked a short while ago.</summary>
    private bool isInvited;

    private float espacTime;
    private int second;

    public void RefreshUI(TeamBaseInfo teamBaseInfo)
    {
        AwakeBase(BindingContext.BindingContextMode.None, false);
        myTeamBaseInfo = teamBaseInfo;
        SetText("JoinLvText", $"{teamBaseInfo.minLv}-{teamBaseInfo.maxLv}{Words.Of(LevelText)}");
        // Slots beyond the members get null and show their empty side.
        for (var i = 0; i < memberTransformList.Count; i++)
        {
            ShowMember(memberTransformList[i], teamBaseInfo.memberResume.ElementAtOrDefault(i));
        }
        // The manager answers in milliseconds and the division drops the rest: 4999 becomes 4, and
        // anything under 1000 leaves the button free.
        Wait(TeamBasicManager.Instance.GetJoinTeamTime(teamBaseInfo.teamId) / Millisecond);
    }

    public void OnUpdateItemButtonState(bool invited)
    {
        Enable("BtnJoin", !invited);
        SetText("BtnQueryName", invited ? second.ToString() : Words.Of(JoinText));
    }

    public void UpdateJoinInTeamCoolDown(int teamID, int CoolDown)
    {
        // The event reaches all rows that listen, so each compares the team first. CoolDown is
        // already in seconds.
        if (myTeamBaseInfo?.teamId == teamID && CoolDown > 0)
        {
            Wait(CoolDown);
        }
    }

    public void StopTimer()
    {
        // Frees the button, then removes the manager's entry, so that the next RefreshUI does not
        // lock it again. Needs a team from RefreshUI.
        Wait(0);
        TeamBasicManager.Instance.RemoveJoinTeamCDTime(myTeamBaseInfo!.teamId);
    }

    protected override void InitUI()
    {
        base.InitUI();
        On("BtnJoin", OnClickJoinBtn);
        // Looks for member1, member2 and so on, and stops at the first number that is missing.
        while (FindIfExist("member" + (memberTransformList.Count + 1)) is { } member)
        {
            memberTransformList.Add(member);
        }
    }

    protected override void AddListeners() => Listen<int, int>(EventNames.UpdateJoinInTeamCoolDown, UpdateJoinInTeamCoolDown);

    protected override void Update()
    {
        base.Update();
        if (!isInvited)
        {
            return;
        }
        espacTime += FrameClock.UnscaledDeltaTime;
        if (espacTime < 1)
        {
            return;
        }
        // Takes off one second and keeps the rest, so 1.02 leaves 0.02 and the countdown does not
        // drift. After Wait(3) the button shows 3, 2, 1 and is free at the third step.
        espacTime--;
        if (--second < 1)
        {
            StopTimer();
        }
        else
        {
            OnUpdateItemButtonState(true);
        }
    }

    private void Wait(int seconds)
    {
        (second, espacTime, isInvited) = (seconds, 0, seconds > 0);
        OnUpdateItemButtonState(isInvited);
    }

    private void OnClickJoinBtn()
    {
        if (myTeamBaseInfo is not { } team)
        {
            return;
        }
        // Counts the members as they were when the list arrived. The click itself does not lock
        // the button; the cooldown event does.
        if (team.memberResume.Count >= TeamBasicManager.TeamMemberFullNum)
        {
            Toast.Show(TeamBasicChineseID.TeamMemberIsFull);
        }
        else
        {
            TeamBasicManager.Instance.SendAppointJoinTeamInfoReq(team.teamId);
        }
    }

    private static void ShowMember(Transform slot, MemberResume? member)
    {
        var have = slot.Find("HaveMember")!;
        have.SceneObject.SetActive(member != null);
        slot.Find("NoMember")!.SceneObject.SetActive(member == null);
        if (member != null)
        {
            ResourceManager.SetSprite(FindChildComponent<Image>(have, "HeadFrame/ImageIcon"), UIUtils.GetRoleSmallIcon((int)member.career));
            FindChildComponent<Text>(have, "MemberName")!.Content = member.name;
            FindChildComponent<Text>(have, "MemberFighting")!.Content = member.fighting.ToString();
        }
    }
}
