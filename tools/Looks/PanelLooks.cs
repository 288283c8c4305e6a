using System.Collections;
using VeskaTcg.Engine.Cards;
using VeskaTcg.Engine.Core;
using VeskaTcg.Platform;
using VeskaTCG.Board;
using VeskaTCG.Data;
using VeskaTCG.Game;
using VeskaTCG.Localization;
using VeskaTCG.Online;
using VeskaTCG.Tutorial;
using VeskaTCG.View;

namespace VeskaTcg.Tools.Looks;

/// <summary>Shows every panel of a match over a full board, each as a scene of its own.</summary>
static class PanelLooks
{
    static readonly Dictionary<string, Action<BoardScene, GameState>> Looks = new()
    {
        ["AskPlayer"] = (scene, state) => Run(scene, scene.Chooser.Ask(state.Player1.Hand.Cards[1], Loc.T("board.support_confirm", CardText.Name(state.Player1.Hand.Cards[1].Definition)))),
        ["ChooseOne"] = ChooseOne,
        ["ChooseMany"] = ChooseMany,
        ["ChooseCheer"] = ChooseCheer,
        ["ChooseInAttack"] = ChooseInAttack,
        ["ChooseNumber"] = (scene, state) => Run(scene, scene.Chooser.AskNumber(state.Player1.Oshi, 1, 8, "¿Cuántas veska Power archivas?")),
        ["CardRound"] = (scene, state) =>
        {
            scene.Chooser.Configure(new() { Rps = new() { Round = 1, LeftName = "Veska", RightName = "Rival" } }, null, null, state.Player1);
            Run(scene, scene.Chooser.AskNumber(state.Player1.Hand.Cards[1], 0, 2, ""));
        },
        ["CardRoundWon"] = (scene, state) =>
            Stopped(scene.Chooser.ShowRpsResult(state.Player1.Hand.Cards[1], new() { Round = 1, LeftSign = 1, RightSign = 0 }, localIsLeft: true), frames: 150),
        ["Inspector"] = (scene, _) => After(scene, 0.2f, () => BattleCardInspector.Show(scene.Presenter.GetCardViewAt(PlayerSide.Player, ZoneId.Center, 0))),
        ["InspectorSupport"] = (scene, state) => After(scene, 0.2f, () => BattleCardInspector.ShowLoggedDefinition(scene.Board.GetInParents<Canvas>(), state.Player1.Hand.Cards[1].Definition)),
        ["Mulligan"] = (scene, state) => Run(scene, Mulligan(scene, state)),
        ["Victory"] = (scene, state) => End(scene, state, "board.result_win", Loc.T("board.why_their_life"), PlayerSide.Player),
        ["Defeat"] = (scene, state) => End(scene, state, "board.result_lose", $"{Loc.T("board.winner_rival")}\n{Loc.T("board.why_your_stage")}", PlayerSide.Opponent),
        ["Draw"] = (scene, state) => End(scene, state, "board.result_draw", Loc.T("board.why_both"), null),
        ["CardMenu"] = CardMenu,
        ["Pile"] = (_, state) => PileViewerView.Show(Loc.T("board.attached_title", CardText.Name(state.Player1.Stage.Center!.TopDefinition)), [.. BoardTable.Cards(state).TakeLast(32)]),
        ["SixInTheBack"] = SixInTheBack,
        ["Targeting"] = Target,
        ["Dice"] = (scene, _) => Landed(scene.Dice.Show(5, 3)),
        ["DiceFalling"] = (scene, _) => Stopped(scene.Dice.Show(4, 0), frames: 22),
        ["SpSkill"] = (scene, state) => After(scene, 0.2f, () => Stopped(SpSkillBannerView.Create(scene.Board.GetInParents<Canvas>())!.Announced(state.Player1.Oshi.Definition), frames: 57)),
        ["Badges"] = (_, _) => { },
        ["Pause"] = (scene, _) => scene.PauseMenu.Open(),
        ["Preview"] = (scene, _) => After(scene, 0.2f, () => Input.Move(scene.Presenter.GetCardViewAt(PlayerSide.Player, ZoneId.Center, 0)!.Node.ScreenRect().Center)),
        ["RivalProfile"] = (_, _) => ProfileCardPanel.OpenFor(ProfileLooks.Friend.Tag, ProfileLooks.Friend),
        ["TutorialLesson"] = (_, _) => Teach("intro.win"),
        ["TutorialPlace"] = (_, _) => Teach("cards.oshi"),
        ["TutorialTask"] = (_, _) => Teach("setup.backdone"),
        ["TutorialEnd"] = (_, _) => Teach("end.choice"),
        ["Hint"] = (scene, _) => After(scene, 0.2f, () => scene.Prompt.SetPending(Loc.T("board.pending_cheer"))),
    };

    public static void AddScenes()
    {
        foreach (var (name, show) in Looks)
            Scenes.Add(name, () =>
            {
                var scene = BoardTable.Lay();
                ProfileLooks.AddBadges(scene, open: name == "Badges");
                scene.Node.Add<Opener>(opener => opener.Open = () =>
                {
                    scene.Hud.Set(Phase.Main, isMyTurn: true, turnNumber: 7);
                    scene.Hud.BeginTurn();
                    scene.Prompt.Show(Loc.T("board.main"), withContinue: true);
                    Tell(scene.Presenter.State!);
                    show(scene, scene.Presenter.State!);
                });
            });
    }

    static void Tell(GameState state)
    {
        var (mine, theirs) = (state.Player1.Stage.Center!.TopDefinition, state.Player2.Stage.Center!.TopDefinition);
        GameLogView.Log(Loc.T("board.opponent_attack", GameLogView.CardName(theirs), 60));
        GameLogView.Log(Loc.T("log.draw", GameLogView.CardName(state.Player1.Hand.Cards[0].Definition)));
        GameLogView.Log(Loc.T("log.cheer", GameLogView.CardName(state.Player1.Life.Cards[0].Definition), GameLogView.CardName(mine)));
        GameLogView.Prompt(Loc.T("board.main"));
        GameLogView.Log(Loc.T("board.pick_resting", GameLogView.CardName(mine)));
    }

    static void End(BoardScene scene, GameState state, string heading, string reason, PlayerSide? winner)
    {
        scene.Result.Show(Loc.T(heading), reason, won: winner == PlayerSide.Player);
        scene.Result.ShowOshis(state.Player1.Oshi.Definition, state.Player2.Oshi.Definition, winner);
    }

    static void Teach(string step)
    {
        TutorialRun.Begin();
        Scenes.Find<TutorialDirector>()!.Show(TutorialRun.Script!.Steps.First(page => page.Id == step));
    }

    static void CardMenu(BoardScene scene, GameState state)
    {
        var (center, skill) = (state.Player1.Stage.Center!.TopDefinition, state.Player1.Oshi.Definition.Skills[0]);
        var art = ArtsData.For(center)[0];
        var attack = Loc.T("card.arts_critical", CardText.Title(art.Name), art.Damage, art.CriticalBonus, ColorNames.Of(CardColor.Purple));
        scene.Menu.Open(CardText.Name(center),
        [
            new() { Label = attack },
            new() { Label = attack, DisabledReason = Loc.T("card.not_enough_cheer") },
            new() { Label = Loc.T("card.oshi_skill", CardText.Title(skill.Name), 2) },
            new() { Label = Loc.T("card.show_attached", 3) },
        ], new(1030, 443));
    }

    static void SixInTheBack(BoardScene scene, GameState state)
    {
        foreach (var stage in new[] { state.Player1.Stage, state.Player2.Stage })
        {
            stage.Back.AddRange(new[] { stage.Center!, stage.Collab! }.Take(6 - stage.Back.Count));
            stage.Center = stage.Collab = null;
        }
        scene.Presenter.RenderAll();
    }

    static void ChooseOne(BoardScene scene, GameState state)
    {
        var shown = Cards(state, "qSD01-003", "qBP01-014", "qSD01-018", "qSD01-006", "qBP01-027");
        scene.Chooser.Configure(new()
        {
            Decider = "Veska",
            SourceName = state.Player1.Oshi.Definition.Name ?? "",
            Origin = "looked",
            Destination = "hand",
            Exclusions = new Dictionary<int, string> { [shown[2].InstanceId] = "" },
        }, null, scene.Presenter.Information, state.Player1);
        Run(scene, scene.Chooser.Choose([shown[0], shown[1], shown[3], shown[4]], shown, "Elige una carta"));
    }

    static void ChooseMany(BoardScene scene, GameState state)
    {
        var shown = Cards(state, "qSD01-003", "qBP01-014", "qSD01-018", "qSD01-006", "qBP01-027", "qSD01-021", "qSD01-010", "qSD01-020", "qSD01-005", "qSD01-007", "qSD01-011", "qBP01-012");
        scene.Chooser.Configure(new() { Decider = "Veska", SourceName = "Aria", Origin = "deck", Destination = "deck_bottom", Ordered = true }, null, null, state.Player1);
        Run(scene, scene.Chooser.ChooseMany(shown, null, 4, 4, null, "Ordena cuatro cartas para el fondo del mazo", reveal: false));
        After(scene, 0.3f, () =>
        {
            foreach (var card in scene.Chooser.TutorialTargets().Where((_, i) => i is 2 or 5 or 10).ToList()) card.Get<Button>()!.Click?.Invoke();
        });
    }

    static void ChooseInAttack(BoardScene scene, GameState state)
    {
        var target = state.Player2.Stage.Center!;
        scene.Chooser.Configure(new() { SourceName = "Cundrevo Benvora", Origin = "attached", Blow = new(target.TopDefinition, target.ShownHp, 70) }, null, null, state.Player1);
        Run(scene, scene.Chooser.ChooseMany(state.Player1.Stage.Center!.Attached, null, 0, 3, null, "Puedes archivar hasta tres Cheer: +20 por cada una", reveal: false));
    }

    static void ChooseCheer(BoardScene scene, GameState state)
    {
        var members = state.Player1.Stage.All().ToList();
        var cheers = members.Take(3).SelectMany(member => member.Attached.Take(2)).ToList();
        scene.Chooser.Configure(new()
        {
            Decider = "Veska",
            Origin = "attached",
            Destination = "archive",
            AttachmentOrigins = cheers.ToDictionary(cheer => cheer.InstanceId, cheer =>
            {
                var holder = members.First(member => member.Attached.Contains(cheer));
                return new AttachmentChoiceOrigin { HolderDefinition = holder.TopDefinition, OwnerName = "Veska", Position = members.IndexOf(holder) switch { 0 => "Center", 1 => "Collab", var i => $"Back {i - 1}" } };
            }),
        }, null, scene.Presenter.Information, state.Player1);
        Run(scene, scene.Chooser.ChooseMany(cheers, null, 0, 2, null, "Elige las Cheers de tu Stage para archivar", reveal: false));
    }

    /// <summary>Three moments of a match, of which the last has most to show.</summary>
    public static MatchReplay Recorded()
    {
        var state = BoardTable.MidGame();
        var recorder = new MatchReplayRecorder(state, "", null);
        foreach (var phase in new[] { Phase.Performance, Phase.End })
        {
            Tell(state);
            state.CurrentPhase = phase;
            recorder.Capture(phase.ToString());
        }
        recorder.Stop();
        return recorder.Document;
    }

    static IEnumerator Mulligan(BoardScene scene, GameState state)
    {
        scene.Presenter.HideLocalHand = true;
        scene.Presenter.RenderAll();
        yield return scene.Mulligan.AnimateDraw(state.Player1.Hand.Cards, new(1570, 385));
        scene.Mulligan.SetStatus($"Veska: {Loc.T("setup.mulligan_initial")}  0:47");
        scene.Mulligan.ShowChoice(canKeep: true, canRedraw: true);
    }

    static void Target(BoardScene scene, GameState state)
    {
        scene.Prompt.ShowCancel(Loc.T("board.pick_target"));
        var (attacker, rules) = (state.Player1.Stage.Center!, CardEffectRegistry.BuildFromAssemblies(typeof(ICardEffect).Assembly));
        scene.Presenter.SetHighlightedStacks(state.Player2.Stage.Front(), target =>
            PerformanceActions.KnownHit(attacker, ArtsData.For(attacker.TopDefinition)[0], target, state, rules));
        scene.Arrow.Show(new(960, 483));
        Input.Move(scene.Presenter.GetCardViewAt(PlayerSide.Opponent, ZoneId.Collab, 0)!.Node.ScreenRect().Center);
    }

    static List<CardInstance> Cards(GameState state, params string[] numbers) =>
        [.. numbers.Select(number => new CardInstance { Definition = CardCatalog.ByNumber(number)!, Owner = state.Player1 })];

    static void Run(BoardScene scene, IEnumerator routine) => scene.Chooser.StartRoutine(routine);

    /// <summary>Something that moves, as it is after so many frames.</summary>
    static int Stopped(IEnumerator motion, int frames)
    {
        while (frames > 0 && motion.MoveNext())
            frames = motion.Current is IEnumerator part ? Stopped(part, frames) : frames - 1;
        return frames;
    }

    /// <summary>A roll, up to the wait in which its number is read.</summary>
    static void Landed(IEnumerator roll)
    {
        while (roll.MoveNext() && roll.Current is null) { }
    }

    static void After(BoardScene scene, float seconds, Action action)
    {
        Run(scene, Wait());
        IEnumerator Wait()
        {
            yield return VeskaTcg.Platform.Wait.Seconds(seconds);
            action();
        }
    }

    /// <summary>Opens the panel in the first frame, when the board stands.</summary>
    sealed class Opener : Component
    {
        public Action? Open { get; set; }

        protected override void OnStarted() => Open?.Invoke();
    }
}
