namespace Game;

/// <summary>A face between the words of the chat.</summary>
public class Item2Face : BaseUIBehaviour
{
    private const float FrameTime = 1 / 6f;

    protected ImageSequenceFrames m_spFaceIcon { get; private set; }

    public void SetFaces(List<string> frames)
    {
        m_spFaceIcon.IsAnimating = false;
        m_spFaceIcon.PlayAnimation2Loop(frames, FrameTime);
    }

    /// <param name="size">of both sides</param>
    public void SetFaceSize(int size) => m_spFaceIcon.RectTransform.SizeDelta = new Vector2(size, size);

    public void ResetAll()
    {
        m_spFaceIcon.IsAnimating = false;
        ResourceManager.SetSprite(m_spFaceIcon, ResourceManagerBase.GetNullSprite());
    }

    protected override void InitUI()
    {
        m_spFaceIcon = FindComponent<ImageSequenceFrames>("FaceIcon");
        ResetAll();
    }
}

/// <summary>One to choose.</summary>
public class Item2FaceSuit : Item2Face
{
    private Action? actionShow;

    public void SetFaces(List<string> frames, Action action)
    {
        actionShow = action;
        SetFaces(frames);
    }

    public void SetFaceScale(float scale) => m_spFaceIcon.Transform.LocalScale = new Vector3(scale, scale, 1);

    protected override void InitUI()
    {
        base.InitUI();
        GetComponent<ButtonCustom>()!.onClickCustom += _ => actionShow?.Invoke();
    }
}
