/*
 * Steps through a sheet of pictures by writing a column and a row into the material of the
 * renderer beside it. OnEnable finds renderer and material once through InitSelf, starts again at
 * the first picture and shows it; Update then counts time and moves on by one picture when
 * FrameTime has passed. IsPlay ties the run to the renderer, so the end of a run without a loop
 * also hides it.
 */
namespace Game;

/// <summary>Runs through the pictures of a sheet, row by row from above.</summary>
public class FXSequenceFrames : Behaviour
{
    public bool IsLoop = true;

    /// <summary>Rows and columns of the sheet.</summary>
    public int SizeY = 1;
    public int SizeX = 1;

    /// <summary>Seconds of one run.</summary>
    public float LoopTime = 1;

    /// <summary>How often a run goes through the sheet.</summary>
    public int Circle = 1;

    private Renderer? m_renderer;
    private Material? m_material;
    private bool IsInit;
    private float escapeTime;
    private int index;

    /// <summary>
    /// The initial true goes straight into the field; a later assignment also switches the
    /// renderer, as far as one has been found.
    /// </summary>
    public bool IsPlay
    {
        get;
        set
        {
            field = value;
            m_renderer?.Enabled = value;
        }
    } = true;

    /// <summary>Sheets are square.</summary>
    private int FrameSum => SizeY * SizeY * Circle;

    /// <summary>
    /// A sheet of 4 by 4 with LoopTime 1 and Circle 1 has 16 steps of 0.0625 seconds.
    /// </summary>
    private float FrameTime => LoopTime / FrameSum;

    /// <summary>Loaded shaders are called by the last part of their names.</summary>
    public static bool CheckIsSequence(string shaderName) => Array.Exists(
        [ShaderManager.SequenceFramesAdd, ShaderManager.SequenceFramesAlphaBlended],
        name => shaderName.Contains(Path.GetFileName(name), StringComparison.Ordinal));

    /// <summary>Once for each object.</summary>
    public void InitSelf()
    {
        if (IsInit)
        {
            return;
        }
        // Set before the check, so that a faulty object is reported once and not at each OnEnable.
        IsInit = true;
        (m_renderer, m_material) = (GetComponent<Renderer>(), GetComponent<Renderer>()?.Material);
        if (FindFault() is { } fault)
        {
            Log.Error(fault);
            (m_material, Enabled) = (null, false);
        }
    }

    public void SetIndex()
    {
        // Rows are counted from below, the index from above: with 4 by 4, index 5 gives row 4 - 1
        // - 1 = 2 and column 1.
        m_material?.SetFloat(ShaderPIDManager._IndexY, SizeY - 1 - index / SizeX);
        m_material?.SetFloat(ShaderPIDManager._IndexX, index % SizeX);
    }

    protected override void OnEnable()
    {
        InitSelf();
        if (m_material == null)
        {
            return;
        }
        (index, escapeTime) = (0, 0);
        SetIndex();
        m_material.SetFloat(ShaderPIDManager._SizeY, SizeY);
        m_material.SetFloat(ShaderPIDManager._SizeX, SizeX);
        IsPlay = true;
    }

    protected override void Update()
    {
        if (!IsPlay || m_material == null || m_renderer is not { Enabled: true })
        {
            return;
        }
        escapeTime += FrameClock.DeltaTime;
        if (escapeTime <= FrameTime)
        {
            return;
        }
        // The rest is kept for the next picture, so that uneven frames don't slow the run. One
        // update moves on by one picture at most.
        escapeTime -= FrameTime;
        index = (index + 1) % FrameSum;
        SetIndex();
        // Index 0 here means that the run has just wrapped round; without a loop it ends and the
        // picture disappears.
        IsPlay = index > 0 || IsLoop;
    }

    private string? FindFault()
    {
        if (m_renderer == null)
        {
            return "m_renderer is null";
        }
        if (m_material == null)
        {
            return "m_material is null";
        }
        var place = GetComponentInParent<ActorFX>() is { } effect ? $"root = {effect.Name}, transform = {Name}" : $"transform = {Name}";
        return CheckIsSequence(m_material.Shader?.Name ?? "") ? null : "shader is illegal, " + place;
    }
}
