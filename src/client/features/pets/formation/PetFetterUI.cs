using GameData;

namespace Game;

/// <summary>Pets that belong together: those who fight side by side make their owner stronger.</summary>
public class PetFetterUI : UIBase<PetFetterUI>
{
    private ChoiceList<PetFetterScrollCell, ChongWuJiBan> combinations;

    protected override void InitUI()
    {
        base.InitUI();
        combinations = new(FindComponent<ListPool>("scrollLayout"), static (cell, row) => cell.Show(row), SetDetail);
    }

    /// <summary>The most complete ones first.</summary>
    protected override void UpdateDataUI() =>
        combinations.Show([.. DataReader<ChongWuJiBan>.DataList.OrderByDescending(static row => row.linkedPetId.Count(static pet => PetManager.Instance.GetPetInfoById(pet) != null))]);

    private void SetDetail(ChongWuJiBan row)
    {
        SetText("texTitle", Words.Of(row.name));
        SetText("texDetail", Words.Of(row.desc));
        SetText("texAttrs", string.Join("\n", AttrUtility.GetAllStandardAddDesc(row.linkedAttrId)));
    }
}

public class PetFetterScrollCell : BaseUIBehaviour, IChoice
{
    private const int Most = 3;

    public bool Selected
    {
        set => ShowPart("hightlight", value);
    }

    public void Show(ChongWuJiBan row)
    {
        SetText("texName", Words.Of(row.name));
        for (var i = 0; i < Most; i++)
        {
            var pet = GameTables.Instance.Row<Pet>(row.linkedPetId.ElementAtOrDefault(i));
            ShowPart("imgGrid" + i, pet != null);
            if (pet != null)
            {
                var isGrey = PetManager.Instance.GetPetInfoById((int)pet.id) == null;
                var (frame, icon) = (FindComponent<Image>("imgGrid" + i), FindComponent<Image>("imgPet" + i));
                ResourceManager.SetSprite(frame, GameDataUtils.GetItemFrameByColor(pet.petColour));
                ResourceManager.SetSprite(icon, PetManagerBase.GetSelfPetIcon2(pet));
                ImageColorMgr.SetImageColor(frame, isGrey);
                ImageColorMgr.SetImageColor(icon, isGrey);
            }
        }
    }
}
