namespace Game;

/// <summary>One line of the damage statistics: damage and healing as numbers and as a bar of two parts.</summary>
public class DamageCalItemLevel3 : BaseUIBehaviour
{
    /// <summary>The least that can be seen of a bar.</summary>
    private const float LeastShare = 0.03f;

    private const string DamageColor = "FE583A";
    private const string HealColor = "5CF606";

    private Image ImageHead;
    private Image ImageProgressFront;
    private Image ImageProgressBack;
    private Text TextNum;
    private Text TextAmout;
    private Text TextName;

    /// <param name="total">what fills a whole bar</param>
    public virtual void SetUI(DamageCalModel model, float total)
    {
        ResourceManager.SetSprite(ImageHead, GameDataUtils.GetIcon(model.iconId));
        TextName.Content = model.name.Plain();
        TextAmout.Content = model.amount > 1 ? "x" + model.amount : "";
        TextNum.Content = Describe(model.damage, model.heal);
        var damage = ShareOf(model.damage, total);
        ImageProgressFront.FillAmount = damage;
        ImageProgressBack.FillAmount = damage + ShareOf(model.heal, total);
    }

    /// <summary>Who has done neither has healed nothing.</summary>
    internal static string Describe(long damage, long heal)
    {
        var wounds = damage > 0 ? TextColorMgr.GetTextWithColor(damage.ToString(), DamageColor) : "";
        var healing = heal > 0 || damage < 1 ? TextColorMgr.GetTextWithColor(heal.ToString(), HealColor) : "";
        return wounds.Length > 0 && healing.Length > 0 ? $"{wounds}/{healing}" : wounds + healing;
    }

    protected override void InitUI()
    {
        ImageHead = FindComponent<Image>("ImageHead");
        ImageProgressFront = FindComponent<Image>("ImageProgressFront");
        ImageProgressBack = FindComponent<Image>("ImageProgressBack");
        TextNum = FindComponent<Text>("TextNum");
        TextAmout = FindComponent<Text>("TextAmout");
        TextName = FindComponent<Text>("TextName");
    }

    private static float ShareOf(long part, float total) => part > 0 && total > 0 ? Math.Max(part / total, LeastShare) : 0;
}
