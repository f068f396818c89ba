namespace Game;

/// <summary>A name, what it is now, and behind an arrow what it will be.</summary>
public class GrowthLine : Behaviour
{
    /// <param name="after">empty or the same for what doesn't grow</param>
    public void Show(string name, string now, string after)
    {
        after = after == now ? "" : after;
        Write("Name", name);
        Write("Attr01", now);
        Write("Attr02", after);
        Transform.Find("Arrow")!.SceneObject.SetActive(after.Length > 0);
    }

    private void Write(string part, string words) => Transform.Find(part)!.GetComponent<Text>()!.Content = words;
}
