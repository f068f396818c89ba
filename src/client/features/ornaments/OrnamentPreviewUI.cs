using GameData;

namespace Game;

/// <summary>All looks of an ornament, with the level up to which it has each.</summary>
public class OrnamentPreviewUI : UIBase<OrnamentPreviewUI>
{
    private const int Kinds = 3;
    private const int Looks = 4;

    public static void Open(Magic row, Transform root) =>
        (UIManagerControl.Instance.OpenUI(nameof(OrnamentPreviewUI), root) as OrnamentPreviewUI)?.Show(row);

    /// <summary>Each kind has stages of its own, as they differ in size and place.</summary>
    private void Show(Magic row)
    {
        for (var kind = 1; kind <= Kinds; kind++)
        {
            ShowPart("Kind" + kind, kind == row.type);
        }
        for (var look = 1; look <= Looks; look++)
        {
            var isThere = look <= Math.Min(row.model.Count, row.colorLv.Count);
            ShowPart("PreviewName" + look, isThere);
            ShowPart($"Preview{row.type}{look}", isThere);
            if (isThere)
            {
                SetText("PreviewName" + look, "Lv." + row.colorLv[look - 1]);
                FindComponent<PetTaskResultModel>($"Preview{row.type}{look}").SetModel(row.model[look - 1]);
            }
        }
    }
}
