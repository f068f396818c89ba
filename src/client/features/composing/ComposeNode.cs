namespace Game;

/// <summary>A kind of things that can be composed, with how many that would be now.</summary>
public class ComposeNode : BaseUIBehaviour, IChoice
{
    public bool Selected { set => ShowPart("Cm", value); }

    public void Show(int nameId, int count)
    {
        var caption = count > 0 ? $"{Words.Of(nameId)}（{count}）" : Words.Of(nameId);
        SetText("Text", caption);
        SetText("CmText", caption);
    }
}
