namespace Game;

/// <summary>Lets the line around a model pulse, in red for who is chosen and in green for who taunts.</summary>
public class LuminousOutline : Behaviour
{
    private const float Width = 0.03f;

    /// <summary>Pulses a second of real time: they go on while the game stands still.</summary>
    private const float FlashingFreq = 1.5f;

    private static readonly (Color Least, Color Most) Red = (new Color(1, 0, 0, 0.2f), new Color(1, 0, 0, 0.9f));
    private static readonly (Color Least, Color Most) Green = (new Color(0, 1, 0, 0.2f), new Color(0, 1, 0, 0.9f));

    private readonly List<Material> materials = [];

    /// <summary>What the line was like before.</summary>
    private Color usual;

    public enum Status
    {
        Normal = 0,
        Selected = 1,
        Taunt = 2,
    }

    public Status Current { get; private set; }

    public void SetStatus(Status status)
    {
        if (status == Current)
        {
            return;
        }
        if (Current == Status.Normal)
        {
            ModelMaterials.Collect(SceneObject, ShaderPIDManager._Outline, materials);
            usual = materials.FirstOrDefault()?.GetColor(ShaderPIDManager._OutlineColor) ?? default;
        }
        Current = status;
        Enabled = status != Status.Normal;
        SetOutlineColor();
    }

    protected override void Update() => SetOutlineColor();

    private void SetOutlineColor()
    {
        var isShown = Current != Status.Normal && GetComponent<AdjustTransparency>() is not { HideOutline: true };
        var (least, most) = Current == Status.Taunt ? Green : Red;
        var share = MathF.Sin(FrameClock.UnscaledTime * FlashingFreq * MathF.Tau) * 0.5f + 0.5f;
        foreach (var material in materials)
        {
            material.SetColor(ShaderPIDManager._OutlineColor, isShown ? Color.Lerp(least, most, share) : usual);
            material.SetFloat(ShaderPIDManager._Outline, isShown ? Width : 0);
        }
    }
}
