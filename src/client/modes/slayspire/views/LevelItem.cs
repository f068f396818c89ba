namespace Game;

/// <summary>A floor in the list of the tower's floors.</summary>
public class LevelItem : BaseUIBehaviour
{
    private const int FloorText = 512030;

    private static readonly string[] Flags = ["tzfb_mark3", "tzfb_mark2", "tzfb_mark1"];

    private int m_Id;
    private State? _state;
    private Action<int>? m_action;

    public enum State
    {
        Lock = 0,
        Current = 1,
        Pass = 2,
    }

    public State ItemState => _state ?? State.Current;

    public void SetItem(int id, State state, Action<int>? action)
    {
        (m_Id, m_action) = (id, action);
        SetFlag(state);
        SetText("Text", Words.Of(FloorText, id));
    }

    /// <param name="currentId">the floor that the player fights on</param>
    public void UpdateState(int currentId) => SetFlag(SlaySpireManager.Instance.IsPassed(m_Id) ? State.Pass : m_Id == currentId ? State.Current : State.Lock);

    public bool IsLevel(int id) => id == m_Id;

    protected override void InitUI()
    {
        base.InitUI();
        GetComponent<ButtonCustom>()?.onClickCustom = _ => m_action?.Invoke(m_Id);
    }

    private void SetFlag(State state)
    {
        if (state != _state && Enum.IsDefined(state))
        {
            _state = state;
            ResourceManager.SetIconSprite(FindComponent<Image>("Flag"), Flags[(int)state]);
        }
    }
}
