/*
 * Shows a number as a centred single row of sprites, one child object per digit under a grid.
 * Awake prepares the grid, Init then sets the cell size and sprite prefix, and SetImageNum, which
 * needs both, rebuilds the row on each call.
 */
namespace Game;

/// <summary>A number in digit pictures: a prefix and the digit name each sprite.</summary>
public class ImageNums : BaseUIBehaviour
{
    private readonly List<SceneObject> numsObjs = new();
    private GridLayoutGroup grid;
    private string m_imageNumName;
    private Vector2 sizeImage;
    private int numShow;

    public void Init(Vector2 cellSize, string imageNumName)
    {
        grid.CellSize = cellSize;
        sizeImage = cellSize;
        m_imageNumName = imageNumName;
    }

    public void SetImageNum(int num)
    {
        numShow = num;
        numsObjs.ForEach(digit => Destroy(digit));
        numsObjs.Clear();
        // The sign is dropped, so -12 shows 1 and 2. Widening to long first lets int.MinValue
        // through, whose absolute value does not fit an int.
        foreach (var digit in Math.Abs((long)numShow).ToString())
        {
            AddDigit(digit);
        }
    }

    protected override void Awake()
    {
        base.Awake();
        grid = XUtility.AddMissingComponent<GridLayoutGroup>(SceneObject);
        grid.StartAxis = GridAxis.Horizontal;
        grid.StartCorner = GridCorner.UpperLeft;
        grid.ChildAlignment = TextAnchor.MiddleCenter;
        grid.Constraint = GridConstraint.FixedRowCount;
        grid.ConstraintCount = 1;
    }

    private void AddDigit(char digit)
    {
        var item = new SceneObject(digit.ToString(), typeof(RectTransform));
        ((RectTransform)item.Transform).SizeDelta = sizeImage;
        // With the prefix "num_" the digit 7 asks for "num_7".
        ResourceManager.SetSprite(item.AddComponent<Image>(), ResourceManager.GetIconSprite(m_imageNumName + digit));
        ViewTools.SetParent(Transform, item, false);
        numsObjs.Add(item);
    }
}
