namespace Game;

public class DialogBoxUIView : DialogView
{
    public static DialogBoxUIView Instance;

    protected override void Awake()
    {
        Instance = this;
        base.Awake();
    }
}
