using Package;

namespace Game;

/// <summary>Before a door that takes a team: who comes along. Whoever closes it gives up the team.</summary>
public class SlayChallengeUI : UIBase<SlayChallengeUI>
{
    private const int TitleText = 19052608;

    private ListPool m_AssistCombatListPool;
    private IChallenge? m_ChallengeManager;
    private Action? m_ChallengeAction;

    /// <param name="action">what the challenge button does</param>
    public static void OpenChallengeUI(Action action, IChallenge challenge)
    {
        if (OpenView() is { } view)
        {
            view.SetChallenge(action, challenge);
            view.SetTitle();
            view.CreateTeam();
        }
    }

    public void SetChallenge(Action action, IChallenge challenge) => (m_ChallengeAction, m_ChallengeManager) = (action, challenge);

    public void SetTitle() => SetText("Title", Words.Of(TitleText, m_ChallengeManager!.GetChaLevel()));

    public void CreateTeam() =>
        m_AssistCombatListPool.Create(m_ChallengeManager!.GetAssistList(), index => m_AssistCombatListPool.GetItemComponent<AssistCombatUnit>(index).SetUnit(index));

    /// <summary>He takes the place whose button was pressed last.</summary>
    public void OnAddPartner(MemberResume member)
    {
        if (m_AssistCombatListPool.GetItemComponent<AssistCombatUnit>(AssistCombatUnit.CurrentIndex) is { IsEmpty: true } place)
        {
            place.SetHeadInfo(member);
            UIManagerControl.Instance.HideUI("InviteUI");
        }
    }

    protected override void InitUI()
    {
        base.InitUI();
        m_AssistCombatListPool = FindComponent<ListPool>("ACList");
        On("ChallengeBtn", OnClickChallengeBtn);
    }

    protected override void AddListeners()
    {
        Listen<MemberResume>(EventNames.InviteMemberUpdate, OnAddPartner);
        Listen(EventNames.UpdateTeamBasicInfo, FreePlaces);
    }

    protected override void UpdateDataUI()
    {
        SetAsLastSibling();
        (OpenPage("ChangePetChooseUI", "Pets") as ChangePetChooseUI)?.RefreshUI();
    }

    protected override void OnClickMaskAction()
    {
        base.OnClickMaskAction();
        m_ChallengeManager?.DisbandTeamReq();
    }

    /// <summary>Of partners who have left the team again.</summary>
    private void FreePlaces()
    {
        for (var i = 0; i < m_AssistCombatListPool.Items.Count; i++)
        {
            if (m_AssistCombatListPool.GetItemComponent<AssistCombatUnit>(i) is { Partner: { } partner } place
                && TeamBasicManager.Instance.MyTeamData?.IsMember(partner.roleId) != true)
            {
                place.SetHeadInfo(null);
            }
        }
    }

    private void OnClickChallengeBtn()
    {
        UIStackManager.Instance.RemoveStack("SlayChallengeUI");
        m_ChallengeAction?.Invoke();
    }
}
