using System.Collections;

namespace Game;

/// <summary>Scenes by resource name. Callers load one at a time: only the latest callback is kept.</summary>
public class SceneLoader
{
    private SingleLoader? m_queue;
    private Action<bool>? m_currentCallback;

    private SingleLoader Queue => m_queue ??= new SingleLoader(routine => GameManager.Instance.StartRoutine(routine));

    public void AsyncLoadScene(string resName, Action<bool> callback, bool isAdditive)
    {
        m_currentCallback = callback;
        var operation = Scenes.LoadAsync(SceneName(resName), isAdditive ? SceneLoadMode.Additive : SceneLoadMode.Single);
        Queue.Enqueue(Wait(operation));
    }

    public bool SyncLoadScene(string resName)
    {
        Scenes.Load(SceneName(resName));
        return true;
    }

    /// <summary>A single scene goes when the next one comes.</summary>
    public void UnloadScene(string resName, bool isAdditive)
    {
        if (isAdditive)
        {
            Scenes.UnloadAsync(SceneName(resName));
        }
    }

    private static string SceneName(string resName) => Path.GetFileNameWithoutExtension(PathUtil.NormalizingPath(resName));

    private IEnumerator Wait(SceneOperation operation)
    {
        yield return operation;
        m_currentCallback?.Invoke(true);
    }
}
