using GameData;
using Package;

namespace Game;

/// <summary>Making one thing of others: the recipes for the role's career, and how often it could use each now, as the server counts.</summary>
public class NewComposeManager : BaseSubSystemManager
{
    private const int Equipment = 2; // tab

    private List<ComposeTypeNum> mComposeTypeNum = [];

    public static NewComposeManager Instance { get; } = new();

    /// <summary>The window opens with the answer.</summary>
    public void GetComposeInfoReq() => VitalSend(new GetComposeInfoReq());

    public void ComposeItemReq(Compose recipe, int num) =>
        VitalSend(new ComposeItemReq { itemId = recipe.id, num = num, composeParam = recipe.extendValueDst });

    /// <summary>One recipe for each kind of things.</summary>
    public List<Compose> GetComposeFirstTypeNode() => [.. Recipes().DistinctBy(recipe => recipe.firstType)];

    /// <summary>One for each kind among those of a first one.</summary>
    public List<Compose> GetComposeSecondTypeNode(int ifirstType) =>
        [.. Recipes().Where(recipe => recipe.firstType == ifirstType).DistinctBy(recipe => recipe.secondType)];

    public List<Compose> GetComposeThridTypeNode(int iSecondType) => [.. Recipes().Where(recipe => recipe.secondType == iSecondType)];

    /// <param name="type">a kind, or a thing</param>
    /// <param name="gogokNum">of a thing: its top attributes</param>
    public int FindComposeMaxNum(int type, int gogokNum = 0) =>
        mComposeTypeNum.Find(count => count.typeId == type && count.gogokNum == gogokNum)?.composeNum ?? 0;

    public override void Release() => mComposeTypeNum = [];

    protected override void AddListener()
    {
        Answer<GetComposeInfoRes>(OnGetComposeInfoRes);
        Answer<ComposeItemRes>(OnComposeItemRes);
    }

    /// <summary>Other careers' equipment isn't shown.</summary>
    private static IEnumerable<Compose> Recipes() => DataReader<Compose>.DataList.Where(recipe =>
        BackpackManager.Instance.GetItem(recipe.id) is { } item && (item.tab != Equipment || item.career == EntityWorld.Instance.EntSelf?.TypeID));

    private void OnGetComposeInfoRes(GetComposeInfoRes down)
    {
        mComposeTypeNum = down.composeTypeNum;
        MeltingPotUI.OpenView();
    }

    private void OnComposeItemRes(ComposeItemRes down)
    {
        mComposeTypeNum = down.composeTypeNum;
        EventDispatcher.Broadcast(EventNames.OnComposeItemResEvent, down);
    }
}
