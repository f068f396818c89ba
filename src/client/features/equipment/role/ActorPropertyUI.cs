using Package;

namespace Game;

/// <summary>The numbers of a role: the player's own, or somebody else's.</summary>
public class ActorPropertyUI : UIBase<ActorPropertyUI>
{
    private const string AC = "ff7d4b";

    /// <summary>Each with the text that shows it.</summary>
    private static readonly (string Text, AttrType Type)[] Rows =
    [
        ("TextAtk", AttrType.Atk), ("TextDefence", AttrType.Defence), ("TextHpLmt", AttrType.HpLmt),
        ("TextHitRatio", AttrType.HitRatio), ("TextDodgeRatio", AttrType.DodgeRatio),
        ("TextCritRatio", AttrType.CritRatio), ("TextDecritRatio", AttrType.DecritRatio), ("TextCritHurtAddRatio", AttrType.CritHurtAddRatio),
        ("TextParryRatio", AttrType.ParryRatio), ("TextDeparryRatio", AttrType.DeparryRatio), ("TextParryHurtDeRatio", AttrType.ParryHurtDeRatio),
        ("TextHurtAddRatio", AttrType.HurtAddRatio), ("TextHurtDeRatio", AttrType.HurtDeRatio),
        ("TextSuckBloodScale", AttrType.SuckBloodScale), ("TextPveHurtAddRatio", AttrType.PveHurtAddRatio), ("TextPveHurtDeRatio", AttrType.PveHurtDeRatio),
        ("TextMoveSpeed", AttrType.MoveSpeed), ("TextHpRestore", AttrType.HpRestore),
    ];

    /// <summary>Whose numbers these are; null for the player's own.</summary>
    private FindBuddyRes? other;

    public void RefreshUI(EntitySelf? self)
    {
        if (self is null)
        {
            return;
        }
        ShowLevel(self.Lv, self.Exp, self.ExpLmt);
        Show(type => type switch
        {
            AttrType.Atk => RoleAttrTool.GetAtk(self),
            AttrType.Defence => RoleAttrTool.GetDefence(self),
            AttrType.HpLmt => RoleAttrTool.GetHpLmt(self),
            _ => self.CityBaseAttrs.GetValue(type),
        });
    }

    /// <summary>Of a player whom the server was asked about.</summary>
    public void RefreshUI(FindBuddyRes down)
    {
        other = down;
        if (down.infoExt is not { } numbers)
        {
            return;
        }
        ShowLevel(down.info?.lv ?? 0, numbers.exp, numbers.expLmt);
        Show(type => type switch
        {
            AttrType.Atk => numbers.atk,
            AttrType.Defence => numbers.defence,
            AttrType.HpLmt => numbers.hp,
            AttrType.HitRatio => numbers.hitRatio,
            AttrType.DodgeRatio => numbers.dodgeRatio,
            AttrType.CritRatio => numbers.critRatio,
            AttrType.DecritRatio => numbers.decritRatio,
            AttrType.CritHurtAddRatio => numbers.critHurtAddRatio,
            AttrType.ParryRatio => numbers.parryRatio,
            AttrType.DeparryRatio => numbers.deparryRatio,
            AttrType.ParryHurtDeRatio => numbers.parryHurtDeRatio,
            AttrType.HurtAddRatio => numbers.hurtAddRatio,
            AttrType.HurtDeRatio => numbers.hurtDeRatio,
            AttrType.SuckBloodScale => numbers.suckBloodScale,
            AttrType.PveHurtAddRatio => numbers.pveHurtAddRatio,
            AttrType.PveHurtDeRatio => numbers.pveHurtDeRatio,
            _ => null,
        });
    }

    protected override void AddListeners()
    {
        Listen(EventNames.EquipEquipmentSucess, UpdateDataUI);
        Listen(EventNames.OnGetRoleAttrChangedNty, UpdateDataUI);
    }

    protected override void UpdateDataUI()
    {
        if (other == null)
        {
            RefreshUI(EntityWorld.Instance.EntSelf);
        }
    }

    protected override void OnDisable()
    {
        base.OnDisable();
        other = null;
    }

    private void ShowLevel(int level, long exp, long limit)
    {
        FindComponent<Text>("TextLV").Content = $"Lv{level}";
        FindComponent<Text>("TextExp").Content = $"{Utils.SwitchChineseValue(exp)}/{Utils.SwitchChineseValue(limit)}";
        FindComponent<Image>("ImageProgress").FillAmount = limit > 0 ? Math.Clamp((float)exp / limit, 0, 1) : 0;
    }

    /// <param name="valueOf">null for what isn't known</param>
    private void Show(Func<AttrType, long?> valueOf)
    {
        foreach (var (name, type) in Rows)
        {
            var value = valueOf(type);
            FindTransform(name).SceneObject.SetActive(value is not null);
            if (value is { } number)
            {
                FindComponent<Text>(name).Content = AttrUtility.GetStandardDesc(type, number, AC);
            }
        }
    }
}
