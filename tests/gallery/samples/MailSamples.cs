/*
 * Opens the mail view with letters, in the state of writing, and with an empty box. The first and
 * last set the server's letters and release the client's mail manager before opening, so that mail
 * from an earlier sample doesn't linger.
 */
using Game;
using Practice;
using Action = System.Action;

namespace ViewGallery;

internal sealed class MailSamples : ISamples
{
    public Dictionary<string, Action> Openers { get; } = new()
    {
        ["MailUI"] = static () =>
        {
            MailManager.Instance.Release();
            Samples.Server.Do(static server =>
            {
                var mails = server.Feature<Mails>();
                var role = server.Players[0].Role;
                // Emptied first, so that opening the sample again leaves five letters and not ten.
                role.Own<LetterBox>().Letters.Clear();
                foreach (var row in (ReadOnlySpan<uint>)[11, 12, 13, 14, 1])
                {
                    mails.Send(role, row, "沈青衣");
                }
            });
            LinkNavigationManager.OpenMailUI();
        },
        ["MailUI.Reply"] = static () =>
        {
            LinkNavigationManager.OpenMailUI();
            // Set after opening, because the view model's Instance is needed.
            MailUIViewModel.Instance!.UIStatus = MailUIViewModel.MailUIStatus.send;
        },
        ["MailUI.Empty"] = static () =>
        {
            Samples.Server.Do(static server => server.Players[0].Role.Own<LetterBox>().Letters.Clear());
            MailManager.Instance.Release();
            LinkNavigationManager.OpenMailUI();
        },
    };
}
