using System.Collections;
using GameData;

namespace Game;

/// <summary>A point of a stage. What it gives is told while the finger rests on it.</summary>
public class RisePoint : BaseUIBehaviour
{
    /// <summary>Seconds for three times.</summary>
    public const float BlinkTime = 1.5f;

    private const int Times = 3;
    private const int TipTitle = 530204;
    private const float TipHeight = 0.1f;

    public int id { get; private set; }

    public void SetData(LianTiShuXing point, bool isLit, bool isKey)
    {
        id = point.id;
        ((RectTransform)Transform).AnchoredPosition = point.coordinate is [var x, var y, ..] ? new Vector2(x, y) : Vector2.Zero;
        ResourceManager.SetSprite(FindComponent<Image>("Icon"), GameDataUtils.GetIcon(point.activateIcons));
        ShowPart("mask", !isLit);
        ShowFrame(isLit, isKey);
    }

    public void Light(bool isKey)
    {
        ShowPart("mask", false);
        ShowFrame(true, isKey);
        EventDispatcher.Broadcast(EventNames.LightPointOver);
    }

    public void Blink() => StartRoutine(FadeInOutAlpha());

    protected override void InitUI()
    {
        base.InitUI();
        var touch = EventTriggerListener.Get(FindTransform("Icon").SceneObject);
        touch.onDown = _ => TipsUI.Instance.ShowTip(Words.Of(TipTitle), CharacterManager.Instance.GetPointAttr(id), Transform.Position + new Vector3(0, TipHeight, 0));
        touch.onUp = static _ => EventDispatcher.Broadcast(UIManagerControl.EventNames.HideTipsUI);
    }

    private void ShowFrame(bool isOn, bool isKey)
    {
        ShowPart("frame", isOn);
        ResourceManager.SetSprite(FindComponent<Image>("frame"), ResourceManager.GetIconSprite(isKey ? "quan_2" : "quan_1"));
    }

    private IEnumerator FadeInOutAlpha()
    {
        ShowPart("frame", true);
        var group = XUtility.AddMissingComponent<CanvasGroup>(FindTransform("frame").SceneObject);
        for (float time = 0; time < BlinkTime; time += FrameClock.DeltaTime)
        {
            group.Alpha = (1 + MathF.Cos(time / BlinkTime * Times * MathF.Tau)) / 2;
            yield return null;
        }
        group.Alpha = 1;
    }
}
