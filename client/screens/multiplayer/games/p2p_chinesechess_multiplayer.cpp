#include "client/screens/multiplayer/PlainTable.h"
#include "client/widget/multiplayer/ChessBoard.h"
#include "records/ChineseChess.h"

namespace multiplayer {

class chinesechess_Game : public PlainTable {
public:
    explicit chinesechess_Game(const HostSpec& spec)
        : PlainTable(spec), board(kept.make<ChessBoard>()), verdict(scene.make<Node>()) {
        barMiddle = {424, 866};
        infoAt = {140, 928};
        ownIncomeAt = {424, 884};
        board.chosen.connect(scope(), [this](ChessBoard::Move chosen) {
            move({{"from", chosen.from}, {"to", chosen.to}});
        });
    }

private:
    using Move = ChessBoard::Move;
    static constexpr Spot noticeAt{320, 452}, verdictAt{424, 816};  // on the river; below the board

    static int squareIn(const Json& value) {
        const Money square = numberOf(value, ChessBoard::none);
        return square >= 0 && square < chess::squares ? int(square) : ChessBoard::none;
    }
    static std::optional<Move> moveIn(const Json& value) {
        const Move move{squareIn(field(value, "from")), squareIn(field(value, "to"))};
        return move.from == ChessBoard::none || move.to == ChessBoard::none ? std::nullopt : std::optional(move);
    }

    void show(const std::string& event, const Json&) override {
        if (!myTurn()) closeQuestion();
        chess::Moves moves;
        for (const Json& one : listOf(field(table(), "legal", "moves")))
            if (const auto move = moveIn(one)) moves.push_back(*move);
        board.allow(std::move(moves));
        verdict.clear();
        if (match().is_null()) return board.show(chess::Board().text(), {}, ChessBoard::none);
        for (const Json& player : listOf(field(match(), "players"))) {
            const int seatindex = int(numberOf(field(player, "seatindex")));
            const bool red = field(player, "side") == "red";
            const Spot seat = seats.middleOf(seatindex);
            putCentred(bar, chessPicture(red ? 'K' : 'k'), {44, 44}, {seat.x + 84, seat.y - 20});
            if (seatindex == mySeatIndex()) board.seeFrom(red ? ChessBoard::Side::red : ChessBoard::Side::black);
        }
        const int checked = squareIn(field(match(), "check"));
        board.show(textOf(field(match(), "pieces")), moveIn(field(match(), "last")), checked);

        const std::string end = textOf(field(match(), "end"));
        if (!end.empty()) {
            putTag(verdict, translate("end_" + end), verdictAt, 0xffe08a);
        } else if (event == "broadcast_move" && checked != ChessBoard::none) {
            playSound("check");
            Node& notice = putTag(bar, translate("in_check"), noticeAt, 0xff8a7a);
            notice.scope().motion().tween(notice, 0.3, {{Property::alpha, 0}}, {.delay = 1.2});
        }
        if (event == "deal") playSound(sfx::deal);
    }

    void offer(const Json&) override {
        putChoices({{Hue::stop, translate("resign"), [this] { askToResign(); }}});
    }

    void askToResign() {
        constexpr Extent size{520, 230};
        question = NodeLink(&make<Node>());
        Node& panel = putDialog(*question.get(), spec.extent(), size, translate("ask_resign"));
        putButton(panel, Hue::stop, translate("resign"), {40, 130, 210, 62}, [this] {
            closeQuestion();
            move({{"quit", "resigned"}});
        });
        putButton(panel, Hue::go, translate("play_on"), {270, 130, 210, 62}, [this] { closeQuestion(); });
    }

    void closeQuestion() {
        if (Node* open = question.get()) open->dispose();
    }

    ChessBoard& board;
    Node& verdict;  // also over his result
    NodeLink question;
};

extern const TableMaker p2p_chinesechess_multiplayer = tableOf<chinesechess_Game>;

}  // namespace multiplayer
