namespace Game;

/// <summary>What the city throws from its walls, over the fight. The first time is free, later ones cost diamonds.</summary>
public class DefendZeroBuffUI : BaseUIBehaviour
{
    private const int Title = 621264;

    private ListPool mSkillList;

    private static DefendZeroManager Manager => DefendZeroManager.Instance;

    /// <summary>Its time may be over already.</summary>
    public void RefreshUI(int skillId)
    {
        for (var i = 0; i < Manager.SkillIds.Count; i++)
        {
            if (Manager.SkillIds[i] == skillId && mSkillList.GetItemComponent<BattleBuffButton>(i) is { } button)
            {
                button.ResetCD(Manager.SkillCountDown.GetValueOrDefault(skillId) - TimeManager.Instance.PreciseServerSecond);
            }
        }
    }

    protected override void InitUI()
    {
        base.InitUI();
        mSkillList = FindComponent<ListPool>("Skills");
    }

    protected override void AddListeners() => Listen<int>(EventNames.DefendZeroSkillCDNty, RefreshUI);

    protected override void OnEnable()
    {
        base.OnEnable();
        mSkillList.Create(Manager.SkillIds.Count, index =>
        {
            mSkillList.GetItemComponent<BattleBuffButton>(index).SetData(Manager.SkillIds[index], OnUseSkill);
            RefreshUI(Manager.SkillIds[index]);
        });
    }

    private static void OnUseSkill(BattleBuffButton button)
    {
        if (button.Data is not { } skill)
        {
            return;
        }
        if (Manager.SkillFirstTime.Contains(skill.id))
        {
            DialogBoxUIViewModel.Instance.ShowAsOKCancelAndPrice(Words.Of(Title), Words.Of(skill.describeId), "x" + Manager.SkillCost, null, Use);
        }
        else
        {
            Dialog.Ask(skill.describeId, Use);
        }

        void Use() => Manager.SendDefendZerocityUseSkillReq(skill.id);
    }
}
