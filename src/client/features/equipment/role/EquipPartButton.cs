using Package;

namespace Game;

/// <summary>One part of the role with what it wears there, how far the part is strengthened, and a dot when something better lies in the bag.</summary>
public class EquipPartButton : Behaviour
{
    public ItemCell cell;
    public Text level;

    /// <summary>The name of a part where nothing is worn.</summary>
    public Text caption;

    /// <summary>None where dots tell something else.</summary>
    public SceneObject? badge;

    /// <summary>It lies in a list that cuts it off.</summary>
    public bool isMasked;

    /// <summary>Of the glow, for larger cells.</summary>
    public float glowScale = 1;

    private int glow;

    public EquipLibType.ELT Part { get; private set; }

    /// <param name="chosen">told the part at a press</param>
    public void Bind(EquipLibType.ELT part, Action<EquipLibType.ELT> chosen)
    {
        Part = part;
        GetComponent<ButtonCustom>()!.onClickCustom = _ => chosen(part);
    }

    public void Show(EquipLibType.ELT part)
    {
        Part = part;
        Refresh();
    }

    public void Refresh()
    {
        StopGlow();
        badge?.SetActive(EquipmentManager.Instance.CheckCanChangeEquip(Part));
        caption.Content = Words.Of(EquipGlobal.PartName(Part));
        var piece = EquipGlobal.GetWearingEquipSimpleInfoByPos(Part);
        cell.SceneObject.SetActive(piece is not null);
        caption.SceneObject.SetActive(piece is null);
        var strengthened = EquipmentManager.Instance.GetLib(Part)?.lv ?? 0;
        level.Content = strengthened > 0 ? "+" + strengthened : "";
        if (piece is null)
        {
            return;
        }
        var (view, depth) = GetComponentInParent<UIBase>() is { } around ? (around.prefabName, around.uiDepth) : ("", ConstOfDepth.ROOT_ORDER_NORMAL);
        var excellent = EquipGlobal.GetExcellentAttrsCountByColor(piece.equipId, 1);
        cell.Show(piece.cfgId);
        cell.ShowMarks(excellent);
        if (piece.suitId > 0 && EquipGlobal.GetEquipForgeCfgData(piece.equipId) is { } suit)
        {
            ResourceManager.SetIconSprite(cell.frame, suit.frame);
            glow = FXSpineManager.Instance.PlaySpine(suit.fxId, cell.icon.Transform, view, depth, xScale: glowScale, yScale: glowScale, stencilMask: isMasked);
        }
        else
        {
            glow = EquipGlobal.GetEquipIconFX(piece.cfgId, excellent, cell.icon.Transform, view, depth, isMasked, glowScale);
        }
    }

    protected override void OnDisable() => StopGlow();

    private void StopGlow()
    {
        FXSpineManager.Instance.DeleteSpine(glow, true);
        glow = 0;
    }
}
