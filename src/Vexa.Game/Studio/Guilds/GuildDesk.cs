/*
 * Shows a guild, founds a new one or lets the player join an old one. Membership is the Tag in
 * account.Guild: Found and Join set it, and both call Check first, so a member can't change guilds
 * here. The old guilds come from the game's assets; a founded one exists only in its founder's
 * record. Members are not stored but picked from the coaches by ListNeighbours on each request,
 * and the player is put among them.
 */
namespace Vexa.Game.Studio;

/// <summary>Gives out the keys of the guilds. Those that were here before have a free letter box; into a new one others move as the days pass.</summary>
internal sealed class GuildDesk : StudioDesk
{
    private const int Neighbours = 10;
    private const int DaysUntilNext = 2;
    private const int LettersOfName = 4;
    private const int ShortestName = 2;
    private const int LongestName = 30;

    public override IReadOnlyList<string> Paths => ["guild"];

    private static List<Guilds.House> Houses => GameAssets.Get<Guilds>().ListGuilds;

    public override object? Answer(StudioRequest request, StudioAccount account) => request.Path switch
    {
        "guild" => Describe(request, account),
        "guild/create" => Found(request["guildName"], account.Guild),
        "guild/join" => Join(request["guildId"], account.Guild),
        _ => throw Unknown(),
    };

    public override void Describe(StudioAccount account, StudioVisitor visitor, StudioUser user) => user.GuildId = account.Guild.Tag;

    private static MpApiResponse Found(string name, GuildRecord record)
    {
        // Checked before anything is written, so a refused request leaves the old guild as it is.
        Check(record);
        name = Strings.CleanInput(name);
        // Measured after cleaning, so characters that CleanInput removes don't count towards the
        // length.
        if (name.Length is < ShortestName or > LongestName)
        {
            throw new StudioRefusal("studio_refused_unreadable");
        }

        (record.Tag, record.FoundedName, record.FoundedDay) = (Invent(name), name, StudioClock.Today);
        return new MpApiResponse { Success = true, Message = record.Tag };
    }

    private static MpApiResponse Join(string tag, GuildRecord record)
    {
        Check(record);
        // Only old guilds can be joined. FoundedName stays untouched, as it is read only for a
        // guild that is not among the houses.
        record.Tag = Houses.Find(house => house.Tag == tag)?.Tag ?? throw new StudioRefusal("studio_refused_guild");
        return new MpApiResponse { Success = true, Message = record.Tag };
    }

    private static void Check(GuildRecord record)
    {
        if (record.Tag is not null)
        {
            throw new StudioRefusal("studio_refused_guild_member");
        }
    }

    /// <summary>The beginning of the name and a figure that nobody has yet.</summary>
    private static string Invent(string name)
    {
        // Only ASCII letters are kept, and X fills the gap: "Rosewood" becomes ROSE, "Ann 2"
        // becomes ANNX, and a name without such letters XXXX.
        string letters = string.Concat(name.ToUpperInvariant().Where(char.IsAsciiLetter).Take(LettersOfName)).PadRight(LettersOfName, 'X');
        // Takes the lowest figure from 1 to 9 that no old guild has with these letters: if ROSE1
        // is taken, ROSE2. One of the nine has to be free, or First throws.
        return Enumerable.Range(1, 9).Select(figure => $"{letters}{figure}").First(tag => !Houses.Exists(house => house.Tag == tag));
    }

    private static MpGuild Describe(StudioRequest request, StudioAccount account)
    {
        string tag = request["guildId"];
        // -1 means that the tag is not an old guild. It is then accepted only if it is the
        // player's own, which makes it the one he founded.
        int place = Houses.FindIndex(house => house.Tag == tag);
        bool isOwn = tag.Length > 0 && tag == account.Guild.Tag;
        if (place < 0 && !isOwn)
        {
            throw new StudioRefusal("studio_refused_guild");
        }

        Coaches coaches = Coaches.Of(request.Visitor.Rivals);
        List<StudioUser> members = [.. ListNeighbours(coaches, place, account.Guild).Select(coach => coaches.Describe(coach, account))];
        StudioUser own = StudioWorld.Describe(account, request.Visitor);
        if (isOwn)
        {
            // The first member is shown as admin. A founder therefore goes to the front, while in
            // an old guild the player comes second, behind its first coach.
            members.Insert(place < 0 ? 0 : Math.Min(1, members.Count), own);
        }

        // The members are needed for the admin and the level even when the list itself is not
        // asked for. The average level is cut off, so 4 and 7 give 5.
        return new MpGuild
        {
            Success = true,
            GuildTag = tag,
            GuildName = place < 0 ? account.Guild.FoundedName : Houses[place].Name,
            AdminTag = members[0].GamerTag ?? "",
            Level = (int)members.Average(member => member.PlayerLevel),
            ListMembers = request.IsSet("withMembers") ? members : null,
        };
    }

    /// <summary>In an order that never changes, each old guild has its part of the coaches; those without one may move into a new guild.</summary>
    private static IEnumerable<Coach> ListNeighbours(Coaches coaches, int place, GuildRecord record)
    {
        // The roll uses the same key each time; another key would shuffle the coaches into other
        // guilds.
        IEnumerable<Coach> all = coaches.All.OrderBy(coach => coach.Roll("guild", 0));
        // Old guild 2 skips 20 coaches and takes the next ten. A founded one draws on those left
        // after all old guilds: one on the first day, three after 5 days, ten from day 18. The
        // clamp keeps one even if the clock is set back.
        return place >= 0
            ? all.Skip(place * Neighbours).Take(Neighbours)
            : all.Skip(Houses.Count * Neighbours).Take(Math.Clamp(1 + (StudioClock.Today - record.FoundedDay) / DaysUntilNext, 1, Neighbours));
    }
}
