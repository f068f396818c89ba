namespace Game;

/// <summary>
/// The number of hits in a row, which pops with every change, faster when they follow closely. A change during a pop waits
/// for its end.
/// </summary>
public class ComboControl : Behaviour
{
    private const string IdleName = "Silent";
    private const string ComboName = "Combo";
    private const int MaxCombo = 999;
    private const float ComboSpeed1 = 1;
    private const float ComboSpeed2 = 1.5f;
    private const float ComboSpeed3 = 2;
    private const float TimeAddRate2 = 2f / 3;

    /// <summary>Where the digits stand, on the lower and on the upper layer, by how many there are.</summary>
    private static readonly (Vector2 Lower, Vector2 Upper)[][] Layouts =
    [
        [(new(-8.2f, 2.5f), new(-3.9f, 22.4f))],
        [(new(-25, -2), new(-26.8f, 15.8f)), (new(12, 11), new(11.5f, 26.6f))],
        [(new(-43.7f, -11.6f), new(-42.2f, 11.6f)), (new(-8.2f, 2.5f), new(-3.9f, 22.4f)), (new(28.9f, 14.3f), new(32.2f, 35.9f))],
    ];

    private readonly Image[] lower = new Image[3];
    private readonly Image[] upper = new Image[3];

    private Transform Combo;
    private Animator m_animatorCombo;
    private string fontStr = "new_combo_";

    /// <summary>For fonts whose zero is called otherwise.</summary>
    private string fontZero = "";

    private bool m_isShowCombo;

    // Seconds: of a pop, and since the last one.
    private float m_lengthComboTime;
    private float m_totalInterval;

    /// <summary>Came during a pop; 0 for none.</summary>
    private int waiting;
    private bool isWaitingMoved;

    private bool IsPopping => m_animatorCombo.CurrentState is var state && state.IsName(ComboName) && state.NormalizedTime < 1;

    /// <summary>Once, by the view that it is a part of.</summary>
    public void AwakeSelf()
    {
        Combo = Transform.Parent!;
        m_animatorCombo = GetComponent<Animator>()!;
        for (var i = 0; i < lower.Length; i++)
        {
            lower[i] = Transform.Find($"ComboNumL1/ComboNum{i}")!.GetComponent<Image>()!;
            upper[i] = Transform.Find($"ComboNumL2/ComboNumT{i}")!.GetComponent<Image>()!;
        }
        m_lengthComboTime = m_animatorCombo.Controller?.Find(ComboName)?.Clip.Length ?? 0;
        if (m_lengthComboTime <= 0)
        {
            Log.Error("m_lengthComboTime <= 0.0f");
        }
    }

    /// <param name="isMovePosition">moves the digits to the middle; otherwise they stay where the template has them</param>
    public void SetCombo(bool isShow, int combo, bool isMovePosition)
    {
        m_isShowCombo = isShow;
        waiting = 0;
        if (!isShow)
        {
            Utils.SetTransformZOn(Combo, false);
            ResetAll();
            return;
        }
        if (Combo.SceneObject.ActiveSelf && IsPopping)
        {
            (waiting, isWaitingMoved) = (combo, isMovePosition);
            return;
        }
        Utils.SetTransformZOn(Combo, true);
        ShowNumber(Math.Clamp(combo, 1, MaxCombo), isMovePosition);
        SetSpeed(m_totalInterval > m_lengthComboTime ? ComboSpeed1 : m_totalInterval > m_lengthComboTime * TimeAddRate2 ? ComboSpeed2 : ComboSpeed3);
        m_totalInterval = 0;
        m_animatorCombo.Play(ComboName, 0);
    }

    public void ResetAll()
    {
        DisableNum();
        Transform.LocalScale = Vector3.One;
        m_animatorCombo.Play(IdleName, 0);
        m_totalInterval = 0;
    }

    public void SetFontStr(string fontStr, string fontZero) => (this.fontStr, this.fontZero) = (fontStr, fontZero);

    public void SetSpeed(float speed) => m_animatorCombo.Speed = speed;

    protected override void Update()
    {
        if (!m_isShowCombo)
        {
            return;
        }
        m_totalInterval += FrameClock.DeltaTime;
        if (waiting > 0 && !IsPopping)
        {
            SetCombo(true, waiting, isWaitingMoved);
        }
    }

    private void ShowNumber(int number, bool isMovePosition)
    {
        DisableNum();
        var count = number > 99 ? 3 : number > 9 ? 2 : 1;
        for (var i = count - 1; i >= 0; i--, number /= 10)
        {
            EnableNum(lower[i], upper[i], number % 10);
            if (isMovePosition)
            {
                var (low, high) = Layouts[count - 1][i];
                lower[i].RectTransform.LocalPosition = new Vector3(low, 0);
                upper[i].RectTransform.LocalPosition = new Vector3(high, 0);
            }
        }
    }

    private void EnableNum(Image targetNum1, Image targetNum2, int num)
    {
        var sprite = ResourceManager.GetIconSprite(num == 0 && fontZero.Length > 0 ? fontZero : $"{fontStr}{num}");
        ResourceManager.SetSprite(targetNum1, sprite);
        ResourceManager.SetSprite(targetNum2, sprite);
        targetNum1.Enabled = targetNum2.Enabled = true;
    }

    private void DisableNum()
    {
        for (var i = 0; i < lower.Length; i++)
        {
            lower[i].Enabled = upper[i].Enabled = false;
        }
    }
}
