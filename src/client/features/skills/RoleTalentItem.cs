using GameData;

namespace Game;

/// <summary>A talent in the sky: dark until it is learned.</summary>
public class RoleTalentItem : BaseUIBehaviour
{
    private int effect;

    public int Id { get; private set; }

    public bool Selected
    {
        set => ShowPart("Selected", value);
    }

    public void SetInfo(Talent row)
    {
        Id = row.id;
        var level = RoleTalentManager.Instance.GetLevel(row.id);
        ResourceManager.SetSprite(FindComponent<Image>("Icon"), GameDataUtils.GetIcon(row.icon));
        ShowPart("Halo", level > 0);
        ShowPart("Mask", level == 0);
        var isReached = row.preTalent.TrueForAll(static before => RoleTalentManager.Instance.GetLevel(before.key) >= before.value);
        ShowPart("Way", row.preTalent.Count > 0 && !isReached);
        ShowPart("WayLit", row.preTalent.Count > 0 && isReached);
        Selected = row.id == RoleTalentUIView.Instance?.Selected;
        SetText("Level", $"{level}/{RoleTalentManager.GetMaxLevel(row.id)}");
        On("Touch", () => RoleTalentUIView.Instance?.RefreshTalentInfo(row.id));
    }

    public void Play(int fx) => effect = FXSpineManager.Instance.ReplaySpine(effect, fx, FindTransform("FX"), "RoleTalentUI", 2001);

    protected override void OnDisable()
    {
        base.OnDisable();
        FXSpineManager.Instance.DeleteSpine(effect, false);
    }
}
