namespace Vexa.Game.LifeSim;

/// <summary>Turns the coach's trophies into monuments of his arena.</summary>
public static class MonumentBuilder
{
    /// <summary>A part of the arena has room for so many.</summary>
    public const int MostInSection = 5;

    /// <summary>Where a title hangs: as near to the court as there is room.</summary>
    private static readonly StadiumSouvenir.SouvenirSection[] Sections =
    [
        StadiumSouvenir.SouvenirSection.CenterField, StadiumSouvenir.SouvenirSection.LeftField, StadiumSouvenir.SouvenirSection.RightField,
        StadiumSouvenir.SouvenirSection.MainEntrance, StadiumSouvenir.SouvenirSection.Outdoor,
    ];

    private static StadiumEngine Engine => StadiumEngine.GetInstance();

    public static float GetPrice(Souvenir trophy) => Engine.StadiumData.GetSouvenirMetadataByType(trophy.Type)?.Price ?? 0;

    /// <summary>Whom a trophy or its monument honours: the club, its coach, or somebody whom the league may have forgotten.</summary>
    /// <param name="season">The running season.</param>
    /// <param name="team">The coach's team.</param>
    /// <param name="type">Of the trophy.</param>
    /// <param name="label">The trophy's label.</param>
    /// <param name="name">How he was called when he won it.</param>
    public static string GetHonoree(BasketballSeason season, BasketballTeam team, Souvenir.SouvenirType type, string label, string? name) => type switch
    {
        Souvenir.SouvenirType.CUP or Souvenir.SouvenirType.CONFERENCE_TITLE => (season.GetTeamById(label) ?? team).NameInTable(),
        Souvenir.SouvenirType.COTY => name ?? team.CoachName,
        _ => FindPlayer(season, label)?.Name ?? name ?? label,
    };

    /// <summary>The honoured player, who may have retired into the hall of fame since.</summary>
    public static BasketballPlayer? FindPlayer(BasketballSeason season, string label) =>
        season.GetPlayerById(label) ?? season.MapHallOfFame.Values.SelectMany(players => players).OfType<BasketballPlayer>().FirstOrDefault(player => player.Id == label);

    /// <summary>The latest league title that nothing in the arena recalls yet, and where there is room for it; nothing when it can't be built now.</summary>
    public static (Souvenir Trophy, StadiumSouvenir.SouvenirSection Section)? FindTitleToHang(BasketballTeam team)
    {
        List<StadiumSouvenir> monuments = Engine.StadiumContainer.GetListSouvenirs();
        Souvenir? trophy = SouvenirEngine.GetInstance().GetListSouvenirs().FindLast(trophy => trophy.Type == Souvenir.SouvenirType.CUP);
        return trophy is not null
            && !monuments.Exists(monument => monument.SouvenirType == trophy.Type && monument.Year == trophy.Year)
            && Refuse(Engine.StadiumContainer.GetStadiumByTeamId(team.Id), trophy) is null
            && Sections.Where(section => Engine.GetListSouvenirsBySection(section).Count < MostInSection).ToList() is [var section, ..]
                ? (trophy, section)
                : null;
    }

    /// <summary>The key of what speaks against building it now, if anything does.</summary>
    public static string? Refuse(Stadium stadium, Souvenir trophy) =>
        ArenaWorks.RefuseChange() ?? (stadium.Money < GetPrice(trophy) ? "stadium_new_shop_error_money" : null);

    /// <summary>Orders a monument and pays for it. False when something speaks against it, or the section is full: then nothing has changed.</summary>
    public static bool Build(BasketballSeason season, BasketballTeam team, Souvenir trophy, StadiumSouvenir.SouvenirSection section, StadiumSouvenir.SouvenirMonumentType type)
    {
        Stadium stadium = Engine.StadiumContainer.GetStadiumByTeamId(team.Id);
        if (Refuse(stadium, trophy) is not null || Engine.GetListSouvenirsBySection(section).Count >= MostInSection)
        {
            return false;
        }

        CareerStep.Do(() =>
        {
            stadium.AddMoney(-GetPrice(trophy), false);
            string honoree = GetHonoree(season, team, trophy.Type, trophy.Label, trophy.PlayerName);
            Engine.BuildSouvenir(trophy, section, type, trophy.Label, honoree, FindPlayer(season, trophy.Label));
            Engine.StadiumContainer.SaveListStadiumsSync();
        });
        return true;
    }
}
