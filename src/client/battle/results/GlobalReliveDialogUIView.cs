/*
 * Takes all its behaviour from TopDialogView and adds none.
 */
namespace Game;

public class GlobalReliveDialogUIView : TopDialogView<GlobalReliveDialogUIView>;
