using System.Collections;

namespace Foundation.Core;

/// <summary>What list binders see of a collection. Nothing that they hear of carries an index.</summary>
public interface IObservableCollection
{
    event Action<object> OnObjectAdd;

    event Action<object> OnObjectRemove;

    event Action<object> OnObjectHide;

    event Action<object> OnObjectOpen;

    event Action OnObjectHideAll;

    event Action OnObjectOpenAll;

    /// <summary>From an item to what shows it.</summary>
    event Func<object, object?> OnObjectGet;

    event Action OnClear;

    /// <summary>The present items; later ones may appear while it is read.</summary>
    IEnumerable<object> GetObjects();
}

/// <summary>
/// The rows of a list, as a view model holds them. Fill it again with <see cref="Clear"/> and one <see cref="Add(T)"/> a row.
/// Changes through the indexer or <see cref="OClist"/> are shown only when the list is bound again.
/// </summary>
public class ObservableCollection<T> : IEnumerable<T>, IObservableCollection
{
    private readonly List<T> _OClist = [];

    public ObservableCollection()
    {
    }

    public ObservableCollection(IEnumerable<T> items) => Add(items);

    public event Action<T> OnAdd;

    public event Action<T> OnRemove;

    public event Action OnClear;

    public event Action<object> OnObjectAdd;

    public event Action<object> OnObjectRemove;

    public event Func<object, object?> OnObjectGet;

    // Lists listen to these, but no collection hides or shows single rows so far.
#pragma warning disable CS0067
    public event Action<object> OnObjectHide;

    public event Action<object> OnObjectOpen;

    public event Action OnObjectHideAll;

    public event Action OnObjectOpenAll;

    public event Action<T> OnOpen;

    public event Action<T> OnHide;
#pragma warning restore CS0067

    public List<T> OClist => _OClist;

    public int Count => _OClist.Count;

    public T this[int index]
    {
        get => _OClist[index];
        set => _OClist[index] = value;
    }

    public bool Contains(T item) => _OClist.Contains(item);

    /// <summary>The default value for an index that doesn't exist.</summary>
    public T? GetItem(int index) => index >= 0 && index < Count ? _OClist[index] : default;

    /// <summary>What a list shows for an item; null when it isn't a <typeparamref name="TT"/>.</summary>
    public TT? Get<TT>(object o) where TT : class => OnObjectGet?.Invoke(o) as TT;

    public void Add(T item)
    {
        _OClist.Add(item);
        OnAdd?.Invoke(item);
        OnObjectAdd?.Invoke(item!);
    }

    public void Add(IEnumerable<T> items)
    {
        foreach (var item in items.ToArray())
        {
            Add(item);
        }
    }

    public void Remove(T item)
    {
        if (_OClist.Remove(item))
        {
            OnRemove?.Invoke(item);
            OnObjectRemove?.Invoke(item!);
        }
    }

    public void Remove(IEnumerable<T> items)
    {
        foreach (var item in items.ToArray())
        {
            Remove(item);
        }
    }

    public void Clear()
    {
        _OClist.Clear();
        OnClear?.Invoke();
    }

    /// <summary>Clears only what is shown somewhere.</summary>
    public void Release()
    {
        if (OnClear != null)
        {
            Clear();
        }
    }

    public T[] ToArray() => _OClist.ToArray();

    public IEnumerable<object> GetObjects() => Count == 0 ? [] : _OClist.Cast<object>();

    public IEnumerator<T> GetEnumerator() => _OClist.GetEnumerator();

    IEnumerator IEnumerable.GetEnumerator() => GetEnumerator();
}
