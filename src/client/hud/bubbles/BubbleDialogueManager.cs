namespace Game;

/// <summary>The speech bubbles over those who stand in the world, one for each.</summary>
public partial class BubbleDialogueManager
{
    /// <summary>Above names and numbers, or nobody could read it in a fight.</summary>
    private const int Order = 4;

    /// <summary>Milliseconds that one takes to read the shortest.</summary>
    private const int LeastTime = 3000;

    private readonly List<BubbleDialogueUnit> BubbleDialogues = [];
    private BillboardLayer? layer;

    public static BubbleDialogueManager Instance { get; } = new();

    /// <summary>Made anew when the interface is.</summary>
    private BillboardLayer Layer
    {
        get
        {
            if (!layer)
            {
                BubbleDialogues.Clear();
                layer = BillboardLayer.Create("Pool2BubbleDialogue", Order, nameof(BubbleDialogueUnit), FollowAll);
                UINodesManager.Pool2BubbleDialogue = layer.Transform;
            }
            return layer!;
        }
    }

    public int GetCountInShow() => BubbleDialogues.Count;

    public BubbleDialogueUnit? GetBubbleDialogueUnit(long uuid) => BubbleDialogues.Find(unit => unit.uuid == uuid);

    public void Switch(bool isOn) => Layer.SceneObject.SetActive(isOn);

    /// <summary>An empty bubble in place of the one that it may have.</summary>
    /// <param name="height">of the head, in tenths of a metre</param>
    /// <param name="dialogueMonster">how many may speak at once; 0 for any number</param>
    /// <returns>false when there is none</returns>
    public bool AddBubbleDialogueLimit(Transform actorRoot, float height, long uuid, int dialogueMonster)
    {
        RemoveBubbleDialogue(uuid);
        return (dialogueMonster < 1 || GetCountInShow() < dialogueMonster) && AddBubbleDialogue(actorRoot, height, uuid);
    }

    public bool AddBubbleDialogue(Transform actorRoot, float height, long uuid)
    {
        RemoveBubbleDialogue(uuid);
        if (!SystemConfig.IsBillboardOn || IsOff(uuid) || Layer.Take<BubbleDialogueUnit>() is not { } unit)
        {
            return false;
        }
        BubbleDialogues.Add(unit);
        unit.Begin(uuid, BillboardManager.AddHeadInfoPosition(actorRoot, height));
        return true;
    }

    /// <summary>Says something until <see cref="RemoveBubbleDialogue"/>.</summary>
    public void BubbleDialogue(Transform actorRoot, float height, long uuid, string content)
    {
        if (AddBubbleDialogue(actorRoot, height, uuid))
        {
            GetBubbleDialogueUnit(uuid)!.SetContent(content);
        }
    }

    public void RemoveBubbleDialogue(long uuid)
    {
        if (GetBubbleDialogueUnit(uuid) is { } unit)
        {
            BubbleDialogues.Remove(unit);
            unit.StopTimers();
            Layer.Return(unit);
        }
    }

    private static bool IsOff(long uuid) =>
        BillboardManager.Instance.IsBillboardInfoOff(uuid, BillboardManager.BillboardInfoOffOption.BubbleDialogue);

    private void FollowAll()
    {
        if (CamerasMgr.CameraMain is not { Enabled: true } camera)
        {
            return;
        }
        for (var i = BubbleDialogues.Count - 1; i >= 0; i--)
        {
            var unit = BubbleDialogues[i];
            if (unit.IsGone)
            {
                RemoveBubbleDialogue(unit.uuid);
            }
            else
            {
                unit.Follow(camera, layer!);
            }
        }
    }
}
