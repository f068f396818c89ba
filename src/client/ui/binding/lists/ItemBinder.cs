namespace Foundation.Core.Databinding;

/// <summary>The base of binders that show each row of a collection by a copy of an item template.</summary>
public abstract class ItemBinder : BindingBase
{
    public string PrefabName = "";

    /// <summary>The context through which an item gets its row; null, and a line in the log, for what is no item.</summary>
    protected BindingContext? PrepareItem(SceneObject item)
    {
        var context = item == null ? null : item.GetComponent<BindingContext>();
        if (context == null)
        {
            var name = item == null ? PrefabName : item.Name;
            Log.Error($"{WidgetPathManager.GetPathInView(Transform)}: there is no item '{name}' with a {nameof(BindingContext)}");
            return null;
        }
        if (context.ContextMode == BindingContext.BindingContextMode.None)
        {
            context.ContextMode = BindingContext.BindingContextMode.MockBinding;
        }
        return context;
    }
}
