namespace Game;

/// <summary>Binds widgets to the model, for <see cref="DataBinding"/> and <see cref="EventsBinding"/>.</summary>
public partial class BaseUIBehaviour
{
    /// <summary>Adds a binder to a widget; the caller names the members. A missing widget is logged, and its binder does nothing.</summary>
    /// <param name="widget">"." is the view or item itself, here and below</param>
    protected T Bind<T>(string widget) where T : BindingBase, new() => (widget == "." ? m_myTransform : FindIfExist(widget)) is { } found
        ? found.SceneObject.AddComponent<T>()
        : Miss<T>(widget);

    /// <param name="format">such as "{0}%"</param>
    protected TextBinder BindText(string widget, string member, string format = "")
    {
        var binder = Bind<TextBinder>(widget);
        binder.LabelBinding.MemberName = member;
        binder.FormatString = format;
        return binder;
    }

    protected ImageBinder BindSprite(string widget, string member)
    {
        var binder = Bind<ImageBinder>(widget);
        binder.SpriteBinding.MemberName = member;
        return binder;
    }

    protected FillAmmountBinder BindFill(string widget, string member)
    {
        var binder = Bind<FillAmmountBinder>(widget);
        binder.FillValueBinding.MemberName = member;
        return binder;
    }

    /// <summary>Shows the widget while the member is true. The binder stays on the view itself, so it can show it again.</summary>
    protected VisibilityBinder BindVisible(string widget, string member)
    {
        if (FindIfExist(widget) is not { } found)
        {
            return Miss<VisibilityBinder>(widget);
        }
        var binder = m_myTransform.SceneObject.AddComponent<VisibilityBinder>();
        binder.Target = found.SceneObject;
        binder.ValueBinding.MemberName = member;
        return binder;
    }

    /// <summary>Calls a method of the model on a click.</summary>
    protected ButtonBinder BindClick(string widget, string command)
    {
        var binder = Bind<ButtonBinder>(widget);
        binder.OnClickBinding.MemberName = command;
        return binder;
    }

    protected ToggleBinder BindToggle(string widget, string member)
    {
        var binder = Bind<ToggleBinder>(widget);
        binder.ValueBinding.MemberName = member;
        return binder;
    }

    protected InputFieldBinder BindInput(string widget, string member)
    {
        var binder = Bind<InputFieldBinder>(widget);
        binder.TextBinding.MemberName = member;
        return binder;
    }

    /// <summary>Shows a collection, one copy of the item a row; the copies are called "Mails_Item 0" and so on.</summary>
    protected ListBinder BindList(string widget, string item, string member)
    {
        var binder = Bind<ListBinder>(widget);
        binder.PrefabName = item;
        binder.SourceBinding.MemberName = member;
        binder.ITEM_NAME = widget + "_Item ";
        return binder;
    }

    private T Miss<T>(string widget) where T : BindingBase, new()
    {
        Log.Error($"{WidgetPathManager.GetPathInView(m_myTransform)} has no widget '{widget}' for its {typeof(T).Name}");
        return new T();
    }
}
