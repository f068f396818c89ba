namespace Game;

/// <summary>What the soul adds to the role now, and what its next steps bring.</summary>
public class SoulBallItemTipUI : UIBase<SoulBallItemTipUI>
{
    public void UpdateTips()
    {
        foreach (var type in Enum.GetValues<SoulAttrType>())
        {
            FindComponent<SoulAtt>(type.ToString()).SetItemValue(type);
        }
    }

    protected override void UpdateDataUI() => UpdateTips();
}

/// <summary>A line of it.</summary>
public class SoulAtt : BaseUIBehaviour
{
    public void SetItemValue(SoulAttrType type)
    {
        var (attack, health) = RideSoulManager.Instance.GetAttrValue(type);
        SetText("attr1Value", $"+{attack}");
        SetText("attr2Value", $"+{health}");
    }
}
