using GameData;

namespace Game;

/// <summary>A single fight that teams are formed for.</summary>
public class TeamSecondBtnTypeItem : BaseUIBehaviour
{
    private const float DimAlpha = 0.5f;

    private static readonly Color selectColor = Color.FromBytes(255, 250, 230);
    private static readonly Color notSelectColor = Color.FromBytes(255, 215, 140);

    public int TeamTargetCfgID { get; private set; }

    public int DungeonType { get; set; }

    public List<int> DungeonParams { get; set; } = [];

    public bool Selected
    {
        get;
        set
        {
            field = value;
            SetBtnLightAndDim(value);
        }
    }

    /// <param name="id">a row of targets</param>
    public void UpdateUI(int id)
    {
        if (GameTables.Instance.Row<DuiWuMuBiao>(id) is { } row)
        {
            (TeamTargetCfgID, DungeonType, DungeonParams) = (id, row.Type, row.FuBen);
            SetText("btnText", Words.Of(row.Word));
        }
    }

    public void SetBtnLightAndDim(bool isLight)
    {
        FindComponent<Text>("btnText").Color = isLight ? selectColor : notSelectColor;
        var image = FindComponent<Image>("btnImg");
        image.Color = image.Color with { A = isLight ? 1 : DimAlpha };
    }
}
