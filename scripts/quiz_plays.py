#!/usr/bin/env python3
"""Writes the plays of the quiz, assets/Data/Oracle/*.json.

A play is told by the paths of the five who attack and by the way of the ball. Defenders stay between their man and the basket until the
play gives them something else to do. Places are in feet: x along the court, the basket under attack at its right end, y across.
"""
import json
import math
import os

STEP = 0.1  # Seconds from one moment to the next.
LENGTH, WIDTH = 94.0, 50.0
RIM = (88.75, 25.0)
ARM = 3.4  # Two who touch each other.
JOBS = ["PG", "SG", "SF", "PF", "C"]
PG, SG, SF, PF, C = range(5)
HOME = ("Lighthouse Street", ["Okafor", "Brandt", "Moreau", "Lindqvist", "Tavares"], [4, 11, 23, 32, 50])
VISITORS = ("Mill Road", ["Castellan", "Whitby", "Duarte", "Novak", "Sorensen"], [1, 7, 14, 21, 45])


def along(path, t):
    """Where somebody is who walks through these (time, x, y), slow at both ends of each leg."""
    if t <= path[0][0]:
        return path[0][1:]
    for (t0, x0, y0), (t1, x1, y1) in zip(path, path[1:]):
        if t <= t1:
            s = (t - t0) / (t1 - t0)
            s = s * s * (3 - 2 * s) * 0.6 + s * 0.4
            return x0 + (x1 - x0) * s, y0 + (y1 - y0) * s
    return path[-1][1:]


def toward(a, b, feet):
    d = math.dist(a, b)
    return a if d < 0.01 else (a[0] + (b[0] - a[0]) * feet / d, a[1] + (b[1] - a[1]) * feet / d)


def sway(who, t):
    """Nobody stands quite still."""
    return 0.35 * math.sin(1.7 * t + who * 2.1), 0.35 * math.sin(2.3 * t + who * 1.3)


def give_room(guards, five):
    """Defenders stand close, but never inside somebody."""
    for _ in range(3):
        for i, guard in enumerate(guards):
            for other in [*five, *guards[:i]]:
                distance = math.dist(guard, other)
                if 0.01 < distance < ARM:
                    guard = toward(guard, other, distance - ARM)
            guards[i] = guard
    return guards


class Play:
    """ball: ("hold", from, who), ("pass", from, to, who), ("shot", from, to), ("lie", from, to, x, y), ("steal", from, defender).
    defense: for a defender the times at which he gets another job: ("man", who, feet), ("spot", x, y) or ("path", [...])."""

    def __init__(self, name, seconds, attack, ball, defense=None, is_away=False, speed=17):
        self.name, self.seconds, self.attack, self.ball = name, seconds, attack, ball
        self.defense, self.is_away, self.speed = defense or {}, is_away, speed

    def find_ball(self, t, five, others):
        segments = [s for s in self.ball if s[1] <= t]
        kind, start, *rest = segments[-1]
        before = self.find_holder(self.ball.index(segments[-1]), five, others)
        if kind == "hold":
            return self.dribble(five[rest[0]], t)
        if kind == "steal":
            return others[rest[0]]
        share = min(1, (t - start) / (rest[0] - start))
        goal = five[rest[1]] if kind == "pass" else tuple(rest[1:]) if kind == "lie" else RIM
        return before[0] + (goal[0] - before[0]) * share, before[1] + (goal[1] - before[1]) * share

    def find_holder(self, index, five, others):
        """Where the ball came from: who had it as it left, at the place where he stood."""
        start = self.ball[index][1]
        for kind, _, *rest in reversed(self.ball[:index]):
            if kind == "hold":
                return along(self.attack[rest[0]], start)
            if kind == "pass":
                return along(self.attack[rest[1]], start)
            if kind == "shot":
                return RIM
        return five[0]

    @staticmethod
    def dribble(man, t):
        spot = toward(man, RIM, 2.7)
        return spot[0], spot[1] + 0.5 * math.sin(9 * t)

    def write(self, folder):
        moments, guards = [], None
        for i in range(round(self.seconds / STEP) + 1):
            t = i * STEP
            five = [tuple(p + s for p, s in zip(along(path, t), sway(who, t))) for who, path in enumerate(self.attack)]
            ball = self.find_ball(t, five, guards or five)
            wanted = []
            for who in range(5):
                jobs = [job for start, job in self.defense.get(who, []) if start <= t]
                job = jobs[-1] if jobs else None
                if job is None:
                    has_ball = math.dist(five[who], ball) < 4
                    spot = toward(five[who], RIM, 5.4 if has_ball else min(5 + 0.12 * math.dist(five[who], ball), 0.8 * math.dist(five[who], RIM)))
                    spot = spot if has_ball else toward(spot, ball, 0.08 * math.dist(spot, ball))
                elif job[0] == "man":
                    spot = toward(five[job[1]], RIM, job[2])
                elif job[0] == "spot":
                    spot = job[1:]
                else:
                    spot = along(job[1], t)
                wanted.append(tuple(p + s for p, s in zip(spot, sway(who + 5, t))))
            guards = wanted if guards is None else [
                toward(old, new, min(math.dist(old, new) * 0.35, self.speed * STEP)) for old, new in zip(guards, wanted)]
            guards = give_room(guards, five)
            moments.append((self.find_ball(t, five, guards), five, guards))
        with open(os.path.join(folder, self.name + ".json"), "w", encoding="utf-8") as file:
            file.write(self.describe(moments))

    def describe(self, moments):
        def place(spot):
            x, y = (LENGTH - spot[0], WIDTH - spot[1]) if self.is_away else spot
            return {"x": round(min(max(x / LENGTH * 100, 0), 100), 1), "y": round(min(max(y, 0), WIDTH), 1)}

        def team(key, side):
            name, names, numbers = side
            return {"teamid": key, "name": name, "players": [
                {"playerid": f"{key}{i}", "lastname": names[i], "position": JOBS[i], "jersey": numbers[i]} for i in range(5)]}

        attackers, defenders = ("v", "h") if self.is_away else ("h", "v")
        lines = []
        for ball, five, guards in moments:
            players = [{"playerId": f"{key}{i}", **place(spot)} for key, spots in ((attackers, five), (defenders, guards)) for i, spot in enumerate(spots)]
            lines.append("    " + json.dumps({"ball": place(ball), "listPlayers": players}, separators=(",", ":")))
        return ('{\n  "homeTeam": ' + json.dumps(team("h", HOME)) + ',\n  "visitorTeam": ' + json.dumps(team("v", VISITORS))
                + ',\n  "moments": [\n' + ",\n".join(lines) + "\n  ]\n}\n")


PLAYS = [
    # The big man stays back: the elbow is free.
    Play("drop", 11.5,
         [[(0, 50, 24), (2.5, 60, 23), (4.2, 61, 23), (5.6, 66, 33), (7, 71, 34.5), (8.2, 75.5, 31.5)],
          [(0, 62, 6), (2, 89, 3.5)],
          [(0, 62, 44), (2, 68, 7)],
          [(0, 74, 40), (2.5, 89, 46.5)],
          [(0, 72, 28), (2.6, 74, 30), (4, 64.5, 27.5), (5.8, 65, 28), (8, 82, 24)]],
         [("hold", 0, PG), ("shot", 8.5, 9.4), ("lie", 9.4, 10, 87.5, 25.5)],
         {PG: [(4.6, ("spot", 63.5, 26)), (6, ("path", [(6, 64, 28), (9, 72, 32)]))],
          C: [(3.2, ("spot", 80, 28.5)), (7, ("spot", 84, 27.5))]}),
    # Two go to the ball, and the screener is alone.
    Play("trap", 11.5,
         [[(0, 50, 26), (2.5, 60, 27), (4.2, 61, 27), (5.6, 63, 18), (6.6, 61, 13), (9, 60, 14)],
          [(0, 60, 44), (2.2, 89, 46.5)],
          [(0, 62, 6), (2.2, 89, 3.5)],
          [(0, 72, 40), (2.5, 68, 42)],
          [(0, 72, 22), (2.6, 74, 20), (4, 64.5, 22.5), (5.6, 65, 22.5), (7.4, 76, 24), (9.2, 86.5, 25)]],
         [("hold", 0, PG), ("pass", 7, 7.7, C), ("hold", 7.7, C), ("shot", 9.2, 9.5), ("lie", 9.5, 10.1, 87.5, 24.5)],
         {PG: [(4.6, ("man", PG, 2.5))],
          C: [(3.4, ("spot", 68, 21)), (5, ("path", [(5, 67, 18), (6.2, 62.5, 15.5), (9, 62, 16)]))]},
         is_away=True),
    # Help comes from the corner, so the corner is where the ball goes.
    Play("corner", 11,
         [[(0, 54, 22), (2, 62, 21), (6, 63, 18)],
          [(0, 60, 42), (2, 67, 41), (4, 67, 41), (6.4, 80, 35), (7.2, 82, 33.5), (9, 84, 31)],
          [(0, 72, 45), (2.2, 89.5, 46.8)],
          [(0, 70, 8), (2.2, 69, 7)],
          [(0, 78, 20), (3, 86, 17)]],
         [("hold", 0, PG), ("pass", 2.6, 3.3, SG), ("hold", 3.3, SG), ("pass", 7.2, 7.8, SF), ("hold", 7.8, SF), ("shot", 8.3, 9.3), ("lie", 9.3, 9.9, 87.6, 26)],
         {SG: [(4.4, ("path", [(4.4, 70, 38), (7.2, 78, 37), (9, 82, 34)]))],
          SF: [(5, ("path", [(5, 88, 42), (6.6, 85, 34.5), (8, 86.5, 37), (8.8, 88, 43)]))]}),
    # Who stands in the passing lane has nobody behind him.
    Play("backdoor", 10.5,
         [[(0, 52, 26), (2.4, 61, 27), (5, 61, 26), (8, 62, 27)],
          [(0, 62, 44), (2.2, 70, 43)],
          [(0, 70, 5), (2.4, 69, 8), (4.6, 68, 10), (5.4, 66.5, 11), (7.4, 82, 17), (8.3, 87, 22)],
          [(0, 74, 40), (2.4, 89, 46.5)],
          [(0, 76, 30), (3, 74, 33)]],
         [("hold", 0, PG), ("pass", 6.3, 7.2, SF), ("hold", 7.2, SF), ("shot", 8.3, 8.8), ("lie", 8.8, 9.4, 87.6, 24.4)],
         {SF: [(2.4, ("spot", 66, 14)), (5, ("spot", 65, 15.5)), (6.4, ("man", SF, -5))],
          C: [(3, ("spot", 76, 30))]}),
    # Two against one.
    Play("break", 10.5,
         [[(0, 16, 22), (1, 18, 21), (6.4, 76, 20), (7.2, 81, 20.5), (9, 86, 18)],
          [(0, 26, 38), (1, 30, 39), (6.4, 78, 34), (8, 87, 27)],
          [(0, 12, 8), (1.2, 14, 9), (7.4, 64, 9), (9, 72, 9)],
          [(0, 8, 32), (1.4, 10, 32), (8, 58, 40), (10, 68, 42)],
          [(0, 6, 24), (1.6, 7, 24), (9, 56, 26)]],
         [("hold", 0, PG), ("pass", 7.2, 7.7, SG), ("hold", 7.7, SG), ("shot", 8.2, 8.5), ("lie", 8.5, 9.1, 87.5, 25.5)],
         {PG: [(0, ("path", [(0, 40, 26), (1, 46, 26), (5.2, 82, 25), (6.2, 82.5, 24), (7, 83, 21.5), (9, 85, 23)]))],
          SG: [(0, ("path", [(0, 14, 34), (1.4, 16, 34), (8, 66, 32), (10, 74, 30)]))],
          SF: [(0, ("path", [(0, 10, 14), (1.6, 12, 14), (8.4, 60, 16), (10, 68, 18)]))],
          PF: [(0, ("path", [(0, 7, 28), (2, 9, 28), (9, 54, 32)]))],
          C: [(0, ("path", [(0, 5, 20), (2, 6, 20), (9.5, 50, 22)]))]},
         is_away=True, speed=24),
    # All eyes on one side, one pass to the other.
    Play("skip", 11,
         [[(0, 54, 26), (2, 61, 28), (4, 62, 30)],
          [(0, 64, 8), (2, 69, 7), (7, 70, 6)],
          [(0, 62, 42), (2, 68, 42), (5, 69, 43)],
          [(0, 74, 42), (2.4, 88, 46)],
          [(0, 78, 26), (3, 85, 33), (7, 84, 33)]],
         [("hold", 0, PG), ("pass", 2.4, 3.1, SF), ("hold", 3.1, SF), ("pass", 6.6, 7.7, SG), ("hold", 7.7, SG), ("shot", 8.2, 9.2), ("lie", 9.2, 9.8, 87.6, 24)],
         {PG: [(3.4, ("spot", 69, 35))],
          SG: [(3, ("spot", 80, 25)), (7, ("path", [(7, 80, 24), (8.4, 74, 12)]))],
          C: [(3, ("spot", 84, 36))]}),
    # A pass that everybody saw coming.
    Play("steal", 11,
         [[(0, 52, 30), (2.2, 62, 39), (6, 62, 39.5), (10, 44, 34)],
          [(0, 60, 10), (2, 63, 10), (6, 62, 11), (10, 46, 14)],
          [(0, 74, 44), (2.4, 89, 46.5), (7, 88, 45), (10, 70, 38)],
          [(0, 72, 8), (2.4, 89, 3.5), (7, 88, 5), (10, 70, 12)],
          [(0, 76, 26), (3, 84, 32), (7, 83, 31), (10, 66, 27)]],
         [("hold", 0, PG), ("pass", 6, 7.4, SG), ("steal", 6.75, SG)],
         {SG: [(2.4, ("spot", 67, 17)), (5.2, ("spot", 65, 20)), (6, ("path", [(6, 64.5, 20.5), (6.7, 62.2, 24), (8, 48, 25), (10.6, 14, 25)]))],
          PG: [(7, ("path", [(7, 65, 36), (10.6, 30, 38)]))]},
         is_away=True, speed=26),
    # Long shots come down on the other side.
    Play("rebound", 10.5,
         [[(0, 54, 24), (2.2, 62, 24), (7, 60, 25)],
          [(0, 66, 42), (2.4, 89.5, 46.8), (7, 88.5, 45)],
          [(0, 62, 6), (2.4, 69, 9), (7, 68, 10)],
          [(0, 76, 14), (3, 80, 12), (5.4, 81, 13), (7.2, 84.8, 14.6), (9, 86.6, 20)],
          [(0, 78, 30), (3, 84, 32), (6, 85, 31)]],
         [("hold", 0, PG), ("pass", 3, 3.9, SG), ("hold", 3.9, SG), ("shot", 5.2, 6.3), ("pass", 6.3, 7.2, PF), ("hold", 7.2, PF), ("shot", 9, 9.4), ("lie", 9.4, 10, 87.6, 25)],
         {PF: [(5, ("spot", 83.5, 21)), (7.4, ("man", PF, 3))],
          C: [(5, ("spot", 86, 29))]}),
]

if __name__ == "__main__":
    target = os.path.join(os.path.dirname(os.path.abspath(__file__)), "..", "assets", "Data", "Oracle")
    os.makedirs(target, exist_ok=True)
    for play in PLAYS:
        play.write(target)
