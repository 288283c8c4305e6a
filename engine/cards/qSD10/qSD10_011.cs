using VeskaTcg.Engine.Abilities;
using VeskaTcg.Engine.Core;

namespace VeskaTcg.Engine.Cards.qSD10;

/// <summary>Sends up to 3 cheers from the archive to center and collab.</summary>
public sealed class qSD10_011 : PlayedCard
{
    protected override IActivatedAbility Ability(CardInstance card) => new WhatsUpKeepGrowing(card);

    sealed class WhatsUpKeepGrowing(CardInstance card) : SupportAbility(card)
    {
        const int MostForOne = 2;

        public override string Condition => "All veskamem on your stage have #KELVIRAN.";

        public override bool CanPay(GameState state) => Controller.Stage.Count > 0 && Controller.Stage.All().All(member => Quiet.HasTag(member, "KELVIRAN"));

        protected override bool CanHelp(GameState state) => Controller.Archive.Cards.Exists(Effects.IsCheer);

        public override void Resolve(GameState state)
        {
            var archive = Controller.Archive;
            var count = Math.Min(3, archive.Cards.Count(Effects.IsCheer));
            var received = new Dictionary<VeskamemStack, int>();
            foreach (var cheer in CardChoice.PickMany(archive.Cards, count, count, Effects.IsCheer))
            {
                VeskamemStack?[] front = [Controller.Stage.Center, Controller.Stage.Collab];
                var recipient = VeskamemChoice.PickFor(
                    Controller, front, member => received.GetValueOrDefault(member) < MostForOne, Prompts.CheerRecipient);
                if (recipient is null) return;
                if (archive.Remove(cheer)) Effects.AttachCheer(state, Controller, cheer, recipient);
                received[recipient] = received.GetValueOrDefault(recipient) + 1;
            }
        }
    }
}
