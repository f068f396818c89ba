using GameData;
using Package;

namespace Game;

/// <summary>A weapon on its shelf.</summary>
public class GodWeaponItem : BaseUIBehaviour
{
    private static readonly Color Missing = new(0.35f, 0.38f, 0.5f);
    private static readonly Color MissingName = new(0.6f, 0.6f, 0.65f);

    /// <summary>How near the role is to it.</summary>
    public enum State
    {
        NOT_OPEN = 0,
        WAITING = 1,
        HAVE_GOT = 2,

        /// <summary>To be had by its fight.</summary>
        READY = 3,
    }

    public void SetData(HolyWeaponInfo info)
    {
        if (GameTables.Instance.Row<Artifact>(info.Id) is not { } row)
        {
            return;
        }
        var state = (State)info.State;
        var isOwn = state == State.HAVE_GOT;
        var (icon, name, stamp) = (FindComponent<Image>("Icon"), FindComponent<Text>("Name"), FindComponent<Image>("Tips"));
        ResourceManager.SetSprite(icon, GameDataUtils.GetIcon(row.model));
        icon.Color = isOwn ? Color.White : Missing;
        name.Content = Words.Of(row.name);
        name.Color = isOwn ? Color.White : MissingName;
        stamp.SceneObject.SetActive(state != State.NOT_OPEN);
        ResourceManager.SetIconSprite(stamp, isOwn ? "stamp_got" : "stamp_waiting");
        ShowPart("Ready", state == State.READY);
    }
}
