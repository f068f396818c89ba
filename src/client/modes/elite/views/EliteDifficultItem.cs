using GameData;

namespace Game;

/// <summary>A grade of an elite.</summary>
public class EliteDifficultItem : BaseUIBehaviour, IChoice
{
    private const int GradeText = 505093;

    private static readonly Color selectColor = Color.FromBytes(102, 40, 8);
    private static readonly Color notSelectColor = Color.FromBytes(246, 236, 214);

    public bool Selected
    {
        set
        {
            FindTransform("btnSelectImg").SceneObject.SetActive(value);
            FindComponent<Text>("btnText").Color = value ? selectColor : notSelectColor;
        }
    }

    public void RefreshUI(int eliteCfgID)
    {
        if (DataReader<JingYingFuBenPeiZhi>.Get(eliteCfgID) is not { } row)
        {
            return;
        }
        FindComponent<Text>("btnText").Content = Words.Of(GradeText) + row.rank;
        ImageColorMgr.SetImageColor(FindComponent<Image>("btnImg"), !EliteDungeonManager.Instance.CheckCopyIsOpen(eliteCfgID));
    }
}
