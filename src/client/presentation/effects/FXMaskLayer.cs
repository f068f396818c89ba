namespace Game;

/// <summary>Stretches a part of an effect over the whole screen, whatever its shape.</summary>
public class FXMaskLayer : Behaviour
{
    private const float Margin = 20;

    public MaskState state = MaskState.SizeXZ;

    public enum MaskState
    {
        None = 0,

        /// <summary>To the screen's size, for a plane that lies flat.</summary>
        SizeXZ = 1,
        SizeXY = 2,

        /// <summary>By as much as the screen is larger than the reference.</summary>
        ScaleXY = 3,
    }

    public void SetSize()
    {
        UIConst.GetRealScreenSize(out var width, out var height);
        Transform.LocalScale = state == MaskState.SizeXZ
            ? new Vector3(width + Margin, 1, height + Margin)
            : new Vector3(width + Margin, height + Margin, 1);
    }

    public void SetScale()
    {
        UIConst.GetRealScreenScale(out var width, out var height);
        Transform.LocalScale = new Vector3(width, height, 1);
    }

    protected override void Start()
    {
        switch (state)
        {
            case MaskState.SizeXZ or MaskState.SizeXY:
                SetSize();
                break;
            case MaskState.ScaleXY:
                SetScale();
                break;
        }
    }
}
