namespace Game;

/// <summary>Copies of one template that a line shows: as many as its message needs, the same ones for the next.</summary>
internal sealed class Copies<T> where T : Component
{
    private readonly List<T> made = [];
    private int used;

    public T Take(Transform parent)
    {
        if (used == made.Count)
        {
            made.Add(InstantiateToolsOfPrefab.Get(typeof(T).Name, parent)!.GetComponent<T>()!);
        }
        made[used].SceneObject.SetActive(true);
        return made[used++];
    }

    /// <summary>Hides those that nobody has taken since the last time.</summary>
    public void Finish()
    {
        for (var i = used; i < made.Count; i++)
        {
            made[i].SceneObject.SetActive(false);
        }
        used = 0;
    }
}
