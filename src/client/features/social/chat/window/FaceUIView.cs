namespace Game;

/// <summary>Faces to choose from. A press puts one behind what is typed.</summary>
public class FaceUIView : UIBase<FaceUIView>
{
    private const int TooManyFaces = 502063;

    protected override void InitUI()
    {
        base.InitUI();
        var place = FindTransform("FaceSuits");
        foreach (var suit in ChatManager.Instance.GetFaceSuits())
        {
            var face = InstantiateToolsOfPrefab.Get(nameof(Item2FaceSuit), place)!.GetComponent<Item2FaceSuit>()!;
            face.SetFaces(suit.icons, () => OnClickFace(suit));
        }
    }

    private static void OnClickFace(ChatManager.FaceSuit suit)
    {
        if (ChatUIViewModel.Instance is not { } chat)
        {
            return;
        }
        ChatManager.Instance.FilterFacePlaceholder(chat.SendContent, out var faces);
        if (faces.Count < ChatManager.MAX_NUM_2_FACE)
        {
            chat.SendContent += suit.Code;
        }
        else
        {
            FloatTextAddManager.Instance.AddFloatText(Words.Of(TooManyFaces), Color.Green);
        }
    }
}
