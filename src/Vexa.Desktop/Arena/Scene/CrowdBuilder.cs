/*
 * Turns the arena's layout into one array of seats, each with a place, a look, a figure, colours
 * and light. Build fills the floor, the lower tier, the suites and the upper tier into one list,
 * and each place draws a number from a shared counter on the way. Hashes of that number decide who
 * sits there, so nobody needs to be stored. The order of the fills, and of the loops inside them,
 * is therefore part of the result: one more place early on gives everybody after it a new number.
 */
using System.Numerics;

namespace Vexa.Desktop.Arena;

/// <summary>Fills the rows. Whoever sits somewhere always sits there.</summary>
internal sealed class CrowdBuilder
{
    private const float SeatWidth = 0.57f;
    private const float ChairStep = 0.75f;
    private const float SuiteStep = 0.8f;
    private const int EmptyOfHundred = 4;
    private const int EmptySuitesOfHundred = 45;
    private const int TeamFansOfHundred = 34;
    private const uint EmptyChair = 0x707070;
    private const uint TeamShirt = 0xD8D8D8;
    private const uint VisitorsShirt = 0xE9E6DF;
    private const uint ScorersSuit = 0x23272F;

    private static readonly uint[] Shirts =
    [
        0xE9E6DF, 0xD9D4CA, 0x23272F, 0x31384A, 0x3D4A63, 0x8A2F2B, 0xB9553A, 0xD9A441, 0x4C7A5A, 0x2F6F8F,
        0x7A8796, 0xA9B4C0, 0x6B4B7A, 0xC97B8E, 0x5A4636, 0x1C1F26, 0xF0EEE8, 0x51657A,
    ];

    private static readonly uint[] Skins = [0xF3CFB3, 0xE8B995, 0xDDA57C, 0xC68A5E, 0xA86E46, 0x8A5636, 0x6B4029, 0x4E2E1E];
    private static readonly uint[] Hairs = [0x17130F, 0x241A14, 0x3A281C, 0x5A3B24, 0x8A6238, 0xC09A5C, 0x8C8C8C, 0xCFCBC4, 0x7A3A20, 0x1B2434];

    private readonly List<Seat> seats = [];
    private int places;

    /// <summary>From the court outward: whoever is hidden behind others costs little then.</summary>
    public static Seat[] Build()
    {
        CrowdBuilder crowd = new();
        crowd.FillFloor();
        crowd.FillTier(Tier.Lower);
        crowd.FillSuites();
        crowd.FillTier(Tier.Upper);
        return [.. crowd.seats];
    }

    private void FillTier(Tier tier)
    {
        for (int row = 0; row < tier.Rows; row++)
        {
            float distance = tier.StartOf(row) + Tier.RowDepth * 0.6f;
            foreach ((Vector3 point, Vector3 outward) in Bowl.Walk(distance, SeatWidth))
            {
                // Places in an aisle are left out before a number is taken, so moving an aisle
                // also changes who sits in the places after it.
                if (!Aisles.IsOn(point))
                {
                    Add(point + Vector3.UnitY * tier.HeightOf(row), -outward, EmptyOfHundred);
                }
            }
        }
    }

    private void FillSuites()
    {
        foreach ((Vector3 point, Vector3 outward) in Bowl.Walk(StandsBuilder.SuiteFront + 0.5f, SuiteStep))
        {
            // This draw uses up a number of its own and Add takes the next, so an occupied place
            // costs two numbers and an empty one costs one. Empty places get no seat at all, hence
            // the 0 passed below.
            if (Hash.Of(places++) % 100 >= EmptySuitesOfHundred)
            {
                Add(point + Vector3.UnitY * (StandsBuilder.SuiteFloor + 0.3f), -outward, 0);
            }
        }
    }

    /// <summary>Two rows of chairs along one side of the court; the benches and the scorers' table along the other.</summary>
    private void FillFloor()
    {
        for (int row = 0; row < 2; row++)
        {
            for (float x = -13; x <= 13; x += ChairStep)
            {
                Add(new Vector3(x, 0, -CourtMeasures.HalfWidth - 1.9f - row), Vector3.UnitZ, EmptyOfHundred);
            }
        }

        AddWorking(CourtsideBuilder.FindBench(-1), TeamShirt, true);
        AddWorking(CourtsideBuilder.FindBench(1), VisitorsShirt, false);
        AddWorking(CourtsideBuilder.ScorersChairs, ScorersSuit, false);
    }

    private void Add(Vector3 place, Vector3 look, int emptyOfHundred)
    {
        int number = places++;
        uint chance = Hash.Of(number);
        bool isEmpty = chance % 100 < emptyOfHundred;
        // An empty chair counts as a fan as well, so its grey gets the same flag of 255 in the
        // fourth byte as a team shirt.
        bool isFan = isEmpty || (chance >> 12) % 100 < TeamFansOfHundred;
        // With chance 5050, 5050 % 100 = 50 is not under 4, so the chair is taken; 5050 >> 12 = 1
        // is under 34, so it is a fan; 5050 >> 7 = 39 and 39 % 7 = 4 give figure 5. The shift
        // keeps the cast from turning negative, so people stay within 1 to 7.
        int figure = isEmpty ? 0 : 1 + (int)(chance >> 7) % (CrowdPicture.Figures - 1);
        // The scarf shares the shirt's colour, so anybody who isn't a fan sits calmly instead of
        // waving one in a random colour.
        figure = figure == CrowdPicture.WithScarf && !isFan ? CrowdPicture.Calm : figure;
        uint shirt = isEmpty ? EmptyChair : isFan ? TeamShirt : Pick(Shirts, number, 1);
        Add(place, look, number, figure, shirt, isFan);
    }

    /// <summary>Those who aren't here for fun keep their hands down.</summary>
    private void AddWorking(IEnumerable<Vector3> chairs, uint shirt, bool isTeam)
    {
        foreach (Vector3 chair in chairs)
        {
            Add(chair, -Vector3.UnitZ, places++, CrowdPicture.Calm, shirt, isTeam);
        }
    }

    private void Add(Vector3 place, Vector3 look, int number, int figure, uint shirt, bool isTeam)
    {
        float liveliness = (Hash.Of(number) >> 20 & 0xFF) / 255f;
        seats.Add(new Seat(
            place,
            Bytes4.Of(look.X * 0.5f + 0.5f, look.Z * 0.5f + 0.5f, figure / 255f, liveliness),
            Color(shirt, isTeam ? (byte)255 : (byte)0),
            Color(Pick(Skins, number, 2), 0),
            Color(Pick(Hairs, number, 3), 0),
            Bytes4.Of(ArenaLight.Find(place + Vector3.UnitY, Vector3.Normalize(look + Vector3.UnitY * 0.55f)))));
    }

    /// <summary>
    /// Steps of 4 leave room for salts 1 to 3, so that shirt, skin and hair are drawn apart: number
    /// 5 hashes 21, 22 and 23, and number 6 begins at 25.
    /// </summary>
    private static uint Pick(uint[] from, int number, int salt) => from[Hash.Of(number * 4 + salt) % from.Length];

    private static Bytes4 Color(uint rgb, byte extra) => new((byte)(rgb >> 16), (byte)(rgb >> 8), (byte)rgb, extra);
}
