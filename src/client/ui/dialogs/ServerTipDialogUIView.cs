/*
 * Takes all its behaviour from TopDialogView, closed over this class.
 */
namespace Game;

public class ServerTipDialogUIView : TopDialogView<ServerTipDialogUIView>;
