/*
 * Serves three requests on the player's letters: listing has StreetPost compose them anew from the
 * account, while reading and deleting only add an id to a list of marks in the account's
 * LetterBox.
 */
namespace Vexa.Game.Studio;

/// <summary>The player's letters.</summary>
internal sealed class InboxDesk : StudioDesk
{
    public override IReadOnlyList<string> Paths => ["inbox"];

    public override object? Answer(StudioRequest request, StudioAccount account)
    {
        LetterBox box = account.Letters;
        switch (request.Path)
        {
            case "inbox":
                return StreetPost.Write(account, request.Visitor);
            case "inbox/read":
                LetterBox.Mark(box.Read, request["messageId"]);
                break;
            case "inbox/delete":
                // The letter itself stays where it is; StreetPost.Write leaves out ids marked
                // here.
                LetterBox.Mark(box.Thrown, request["messageId"]);
                break;
            default:
                throw Unknown();
        }

        return new MpApiResponse { Success = true };
    }
}
