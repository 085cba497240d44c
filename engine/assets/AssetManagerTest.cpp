/*
 * Checks the asset loader from end to end: each fixture test writes small packs into a temporary
 * folder or zip archive, queues them, ticks a stage until loading ends, and then asks for the
 * contents by name. Helpers build the pictures and archives in memory, so that the expected sizes,
 * positions and log lines can be worked out by hand. The stage drives the progress reports, so
 * nothing arrives without ticks. Fonts are looked up outside the manager, which is why some tests
 * check that purging removes them too.
 */
#include "engine/assets/AssetManager.h"

#include "engine/assets/decode.h"
#include "engine/display/Stage.h"
#include "engine/draw/Page.h"
#include "engine/testing/examplePng.h"
#include "engine/testing/exampleWav.h"
#include "engine/text/Font.h"
#include "engine/text/Text.h"

#include <gtest/gtest.h>
#include <sys/stat.h>
#include <webp/encode.h>
#include <webp/mux.h>
#include <zip.h>
#include <fstream>
#include <nlohmann/json.hpp>
#include <pugixml.hpp>

namespace {

using namespace std::string_literals;
namespace fs = std::filesystem;

// On the 32 x 16 picture that the tests supply, "outside" would reach x = 30 + 8 = 38, so it must
// be left out while "login/Btn" is kept.
const std::string atlas =
    R"(<TextureAtlas imagePath="Lobby.png"><SubTexture name="login/Btn" x="4" y="2" width="8" height="6"/>
    <SubTexture name="outside" x="30" y="0" width="8" height="8"/></TextureAtlas>)";
// The only letter has the code 55, which is "7".
const std::string font =
    R"(<font><info face="any" size="20"/><common lineHeight="24" base="18"/><pages><page id="0" file="Digits.png"/></pages>
    <chars><char id="55" x="0" y="0" width="10" height="16" xoffset="1" yoffset="2" xadvance="12"/></chars></font>)";

// Orange, and half transparent.
std::string exampleWebp(int width, int height) {
    std::vector<std::uint8_t> pixels;
    for (int i = 0; i < width * height; ++i) pixels.insert(pixels.end(), {240, 120, 0, 128});
    std::uint8_t* bytes = nullptr;
    // The quality of 90 makes the encoding lossy, so decoded colours can be compared only with a
    // tolerance.
    const std::size_t size = WebPEncodeRGBA(pixels.data(), width, height, width * 4, 90, &bytes);
    // The encoder allocates the bytes and the caller must release them with WebPFree. The returned
    // string is built before this guard runs.
    const std::unique_ptr<std::uint8_t, decltype(&WebPFree)> freed(bytes, WebPFree);
    return {bytes, bytes + size};
}

// A transparent picture with pieces of half transparent orange.
std::string scatteredWebp(Size field, const std::vector<Rect>& pieces) {
    const std::unique_ptr<WebPMux, decltype(&WebPMuxDelete)> film(WebPMuxNew(), WebPMuxDelete);
    for (const Rect& piece : pieces) {
        const std::string picture = exampleWebp(int(piece.width), int(piece.height));
        WebPMuxFrameInfo frame{};
        frame.bitstream = {reinterpret_cast<const std::uint8_t*>(picture.data()), picture.size()};
        // The container stores frame offsets in steps of two pixels, so pieces must start at even
        // coordinates, or they would move.
        frame.x_offset = int(piece.x), frame.y_offset = int(piece.y), frame.id = WEBP_CHUNK_ANMF;
        // The last argument makes the muxer copy the data, since `picture` is gone after this
        // round of the loop.
        EXPECT_EQ(WebPMuxPushFrame(film.get(), &frame, 1), WEBP_MUX_OK);
    }
    const WebPMuxAnimParams plain{};
    WebPData whole{};
    EXPECT_EQ(WebPMuxSetAnimationParams(film.get(), &plain), WEBP_MUX_OK);
    // Without this call the canvas would only reach as far as the pieces: for the fox below, 34 x
    // 12 instead of 40 x 20.
    EXPECT_EQ(WebPMuxSetCanvasSize(film.get(), int(field.width), int(field.height)), WEBP_MUX_OK);
    EXPECT_EQ(WebPMuxAssemble(film.get(), &whole), WEBP_MUX_OK);
    // Copies the assembled bytes before the next line releases them.
    const std::string file(reinterpret_cast<const char*>(whole.bytes), whole.size);
    WebPDataClear(&whole);
    return file;
}

std::string repeated(std::string_view piece, int times) {
    std::string all;
    while (times-- > 0) all += piece;
    return all;
}

using Files = std::vector<std::pair<std::string, std::string>>;

class Assets : public testing::Test {
protected:
    // Declared before `assets`, so it is destroyed after it, and the scope given to load()
    // outlives the manager.
    Stage stage;
    AssetManager assets;
    // The process number keeps test processes that run at the same time out of each other's files.
    fs::path folder = fs::temp_directory_path() / ("assets" + std::to_string(getpid()));

    Assets() { fs::create_directories(folder); }
    ~Assets() override { fs::remove_all(folder); }

    void write(const Files& files) {
        for (const auto& [path, bytes] : files) {
            fs::create_directories((folder / path).parent_path());
            // The temporary stream closes at the end of the statement, so the file is complete
            // before anything queues it.
            std::ofstream(folder / path, std::ios::binary) << bytes;
        }
    }

    fs::path archive(const Files& files) {
        const fs::path path = folder / "pack.zip";
        // Each call replaces the archive of the call before, because the path stays the same.
        zip_t* zip = zip_open(path.c_str(), ZIP_CREATE | ZIP_TRUNCATE, nullptr);
        for (const auto& [name, bytes] : files)
            zip_file_add(zip, name.c_str(), zip_source_buffer(zip, bytes.data(), bytes.size(), 0), ZIP_FL_ENC_UTF_8);
        // libzip reads the buffers only here, and the sources neither copy nor own them, so
        // `files` must live until the archive is closed.
        EXPECT_EQ(zip_close(zip), 0);
        return path;
    }

    // Loads all that is queued, and returns the progress that was reported.
    std::vector<double> load() {
        std::vector<double> reports;
        assets.load(stage.scope(), [&](double progress) { reports.push_back(progress); });
        // The limit of 100 ticks lets a load that never finishes fail the expectations instead of
        // hanging the test.
        for (int i = 0; i < 100 && assets.isLoading(); ++i) stage.tick();
        return reports;
    }

    std::string logOf(const std::function<void()>& action) {
        // GoogleTest allows one capture of stderr at a time, so actions must not call logOf()
        // themselves.
        testing::internal::CaptureStderr();
        action();
        return testing::internal::GetCapturedStderr();
    }
};

}  // namespace

TEST_F(Assets, ReportsTheEndOfLoadingExactlyOnce) {
    struct Case {
        const char* name;
        Files files;
        std::vector<double> reports;
    };
    // Three descriptions divide the last tenth into four steps of 0.025, so the final 1 has a tick
    // of its own.
    const Case cases[] = {
        {"nothing queued: at once", {}, {1}},
        {"files only", {{"a.txt", "a"}, {"b.txt", "b"}}, {0.9, 1}},
        {"then one description a tick, whatever became of it",
         {{"a.xml", atlas}, {"b.xml", font}, {"c.xml", "<fontHTML/>"}},
         {0.9, 0.925, 0.95, 0.975, 1}},
        {"a file that can't be read counts as done", {{"a.png", "broken"}, {"b.json", "{"}}, {0.9, 1}},
    };
    for (const Case& c : cases) {
        SCOPED_TRACE(c.name);
        // Files of the case before would otherwise be loaded again and change the number of steps.
        fs::remove_all(folder);
        write(c.files);
        // The first case writes no files and so leaves no folder. Queueing it must fail, and
        // load() then runs with an empty queue.
        EXPECT_EQ(assets.enqueue(folder), !c.files.empty());
        const auto reports = load();
        ASSERT_EQ(reports.size(), c.reports.size());
        for (std::size_t i = 0; i < reports.size(); ++i) EXPECT_DOUBLE_EQ(reports[i], c.reports[i]);
    }
}

TEST_F(Assets, FindsEverythingByName) {
    const Files files = {{"pack.json", R"({"scale": 2})"},
                         {"Lobby.png", examplePng(32, 16)},
                         {"Lobby.xml", atlas},
                         {"deep/down/logo.webp", exampleWebp(20, 10)},
                         {"logo.json", R"([1, 2])"},
                         {"Digits.png", examplePng(32, 32)},
                         {"Digits.fnt.xml", font},
                         {"texts.xml", "<texts a='1'/>"},
                         {"notes.txt", "\t{}"},
                         {"lang.txt", "\xef\xbb\xbf\n\n{\"a\": 1}"},
                         {"spin0002.png", examplePng(2, 2)},
                         {"spin0001.png", examplePng(1, 1)},
                         {"spin00001.png", examplePng(4, 4)},
                         {"spinball.png", examplePng(3, 3)}};
    write(files);
    // Both places are made before the first round, so pack.zip already lies in the folder when the
    // folder itself is loaded.
    for (const fs::path& place : {folder, archive(files)}) {
        SCOPED_TRACE(place);
        ASSERT_TRUE(assets.enqueue(place));
        load();
        // The scale of 2 in pack.json turns 20 x 10 pixels into 10 x 5 units; the same division
        // gives the sizes below.
        EXPECT_EQ(assets.texture("logo").size(), (Size{10, 5}));
        EXPECT_EQ(assets.texture("login/Btn").size(), (Size{4, 3}));
        // A picture that an atlas cuts up is no longer available under its own name, only through
        // its entries.
        EXPECT_FALSE(assets.has("Lobby"));
        // Picture names are case sensitive, whereas the font from "Digits.fnt.xml" is asked for as
        // "digits" below.
        EXPECT_FALSE(assets.has("Logo"));
        EXPECT_FALSE(assets.has("outside"));
        EXPECT_EQ(assets.json("logo")->size(), 2);
        // The file is recognised as JSON despite its .txt extension, its byte order mark and its
        // empty lines, while "notes" stays plain bytes.
        EXPECT_EQ(assets.json("lang")->at("a"), 1);
        EXPECT_EQ(*assets.bytes("notes"), "\t{}");
        EXPECT_EQ(assets.xml("texts").attribute("a").as_int(), 1);
        EXPECT_EQ(assets.json("pack"), nullptr);
        EXPECT_FALSE(assets.damaged());

        const auto frames = assets.frames("spin");
        ASSERT_EQ(frames.size(), 2);  // neither "spinball" nor the first frame of "spin0"
        EXPECT_EQ(frames[0].size(), (Size{0.5, 0.5}));

        // The letter "7" at the font's own size, which is 10 units.
        EXPECT_EQ(Text("7", {.font = "digits", .size = 10}).width(), 6);
        // Half of the pixel values in the font: offsets 1 and 2 become 0.5 and 1, and 10 x 16
        // becomes 5 x 8. The width above is the advance, 12 / 2.
        EXPECT_EQ(Text("7", {.font = "digits", .size = 10}).textBounds(), (Rect{0.5, 1, 5, 8}));
        assets.purge();
        EXPECT_FALSE(assets.has("logo"));
        EXPECT_FALSE(fonts::has("digits"));
    }
}

TEST_F(Assets, LeavesOutTransparentPartsAndDuplicates) {
    const std::string fox = scatteredWebp({40, 20}, {{10, 4, 8, 6}, {30, 10, 4, 2}});
    const fs::path pack = archive({{"fox_1.webp", fox}, {"fox_2.webp", "fox_1.webp"}});
    zip_t* zip = zip_open(pack.c_str(), 0, nullptr);
    // Entry 1 is fox_2.webp. The upper 16 bits hold the Unix file mode, so this turns the entry
    // into a symbolic link whose content, "fox_1.webp", is the target.
    zip_file_set_external_attributes(zip, 1, 0, ZIP_OPSYS_UNIX, zip_uint32_t(S_IFLNK) << 16);
    ASSERT_EQ(zip_close(zip), 0);
    ASSERT_TRUE(assets.enqueue(pack));
    load();
    const Texture first = assets.texture("fox_1"), second = assets.texture("fox_2");
    EXPECT_FALSE(first == second) << "two names are two pictures";
    using Shown = std::vector<std::pair<Rect, Rect>>;  // a place, and the pixels there
    const auto shown = [](std::span<const Sprite> sprites) {
        Shown all;
        for (const Sprite& s : sprites)
            all.push_back({{s.x0, s.y0, s.x1 - s.x0, s.y1 - s.y0}, {s.u0, s.v0, s.u1 - s.u0, s.v1 - s.v0}});
        return all;
    };
    for (const Texture& texture : {first, second}) {
        EXPECT_EQ(texture.size(), (Size{40, 20}));
        // With a border of one pixel the pieces take 10 x 8 and 6 x 4. Side by side that is 16 x
        // 8, at four bytes a pixel, and the second piece starts at x = 10 + 1 = 11.
        EXPECT_EQ(texture.page()->bytes(), 16 * 8 * 4) << "each piece with the border of a page";
        EXPECT_EQ(shown(texture.sprites()), (Shown{{{10, 4, 8, 6}, {1, 1, 8, 6}}, {{30, 10, 4, 2}, {11, 1, 4, 2}}}));
        // The cut covers x from 14 to 34. It takes 4 pixels off the left of the first piece, whose
        // source moves from 1 to 5, and keeps the second whole at 30 - 14 = 16.
        EXPECT_EQ(shown(texture.part({14, 0, 20, 20}).sprites()),
                  (Shown{{{0, 4, 4, 6}, {5, 1, 4, 6}}, {{16, 10, 4, 2}, {11, 1, 4, 2}}}));
        // Stretching 40 units to 80 doubles x only: the second piece lands at 100 + 30 * 2 = 160
        // and becomes 8 wide, from the same pixels.
        const auto wide = texture.pieces()[1].of(texture.stretchedTo({100, 0, 80, 20}));
        EXPECT_EQ(shown({&*wide, 1}), (Shown{{{160, 10, 8, 2}, {11, 1, 4, 2}}}));
    }
    const Pixels whole = decodePicture(fox, "fox");
    // Probes the pixels just inside and just outside the edges: the first piece covers x from 10
    // to 17 and y from 4 to 9.
    for (const auto& [x, y, alpha] : {std::tuple{9, 4, 0}, {10, 4, 128}, {17, 9, 128}, {18, 9, 0}, {33, 11, 128}})
        EXPECT_EQ(whole.at(x, y)[3], alpha);
}

TEST_F(Assets, LaysWhatAScreenAtRestShowsApartFromTheRestOfALargePack) {
    // With the four pictures this makes 304 files. Pictures are put into groups only from 300
    // files on; below that, these expectations wouldn't hold.
    for (int i = 0; i < 300; ++i) write({{std::to_string(i) + ".txt", "-"}});
    write({{"owl_0001.webp", exampleWebp(20, 20)},
           {"owl_0002.webp", exampleWebp(21, 20)},
           {"scene.webp", exampleWebp(400, 400)},
           {"sign.webp", exampleWebp(22, 20)}});
    ASSERT_TRUE(assets.enqueue(folder));
    load();
    const auto pageOf = [this](const char* name) { return assets.texture(name).page(); };
    // Both are small, and a name ending in 0001 counts as a first frame, so they share a group.
    // "owl_0002" is a later frame, and "scene" has 160000 pixels, above the limit of 120000.
    EXPECT_EQ(pageOf("sign"), pageOf("owl_0001"));
    EXPECT_NE(pageOf("sign"), pageOf("owl_0002"));
    EXPECT_NE(pageOf("sign"), pageOf("scene"));
}

TEST(Webp, IsMultipliedByAlpha) {
    const Pixels picture = decodePicture(exampleWebp(8, 8), "orange");
    ASSERT_FALSE(picture.empty());
    // Half transparent orange gives 240 * 128 / 255 = 120 and 120 * 128 / 255 = 60. The tolerance
    // of 3 covers the lossy encoding.
    for (int i = 0; const int wanted : {120, 60, 0, 128}) EXPECT_NEAR(picture.at(7, 7)[i++], wanted, 3);
}

TEST_F(Assets, RefusesBadFilesWithOneLine) {
    const std::string good = examplePng(40, 40);
    std::string huge = good;
    // In a PNG the width and height follow 8 bytes of signature and 8 of chunk header, hence
    // offset 16. The suffix `s` keeps the zero bytes in the string.
    huge.replace(16, 8, "\0\0\xea\x60\0\0\xea\x60"s);  // claims 60000 x 60000
    struct Case {
        std::string file, bytes, says;
    };
    const Case cases[] = {
        {"cut.png", good.substr(0, good.size() / 2), "damaged"},
        {"cut.jpg", "\xff\xd8\xff\xe0", "damaged"},
        {"huge.png", huge, "larger than"},
        {"cut.webp", exampleWebp(40, 40).substr(0, 60), "damaged"},
        {"wide.webp", exampleWebp(5000, 1), "larger than"},
        {"text.png", "hello", "damaged"},
        {"none.ttf", "\0\1\0\0 no font"s, "no font"},
        {"cut.json", "{\"a\": ", "Could not parse JSON"},
        {"deep.json", std::string(1'000'000, '['), "nested too deeply"},
        {"long.json", "[0" + repeated(",0", 3 << 20) + "]", "more data than a pack may have"},
        {"cut.xml", "<a><b></a>", "Could not parse XML"},
        {"atlas.xml", "<TextureAtlas imagePath='no.png'/>", "Cannot create atlas: texture 'no' is missing."},
        {"font.xml", "<font/>", "Cannot create bitmap font: texture '' is missing."},
        {"../away.txt", "x", "leads out"},
        {"/etc/away.txt", "x", "leads out"},
        {"zeros.txt", std::string(65 << 20, '\0'), "too large"},
    };
    for (const Case& c : cases) {
        SCOPED_TRACE(c.file);
        // Also resets damaged(), so that the check below speaks for this case alone.
        assets.purge();
        const fs::path path = archive({{c.file, c.bytes}});
        const std::string log = logOf([&] {
            // A bad file inside a readable archive doesn't make enqueue() fail; it shows up in the
            // log and in damaged().
            EXPECT_TRUE(assets.enqueue(path));
            load();
        });
        EXPECT_NE(log.find(c.says), std::string::npos) << log;
        EXPECT_EQ(std::ranges::count(log, '\n'), 1) << log;
        EXPECT_TRUE(assets.damaged());
        const std::string name = fs::path(c.file).stem();
        // Nothing may be left under the name in any name space, not even a half-read result.
        EXPECT_FALSE(assets.has(name) || assets.json(name) || assets.xml(name) || assets.bytes(name) ||
                     fonts::has(name));
    }
    EXPECT_FALSE(assets.enqueue(folder / "none"));
    write({{"cut.zip", std::string(100, 'x')}});
    EXPECT_FALSE(assets.enqueue(folder / "cut.zip"));
}

// Each of these sounds is small when packed, but takes 10 MB in memory.
TEST_F(Assets, KeepsNoMoreSoundsThanThereIsRoomFor) {
    Files files;
    for (int i = 0; i < 7; ++i) files.emplace_back(std::to_string(i) + ".wav", exampleWav(59'000, 44'100));
    ASSERT_TRUE(assets.enqueue(archive(files)));
    const std::string log = logOf([&] { load(); });
    int kept = 0;
    for (int i = 0; i < 7; ++i) kept += assets.hasSound(std::to_string(i));
    // Sounds are decoded in parallel, so which one is refused can differ from run to run; only the
    // number is certain.
    EXPECT_EQ(kept, 6) << log;
    EXPECT_TRUE(assets.damaged());
}

TEST_F(Assets, DeletesDeeplyNestedXmlWithoutOverflowingTheStack) {
    write({{"deep.xml", repeated("<a>", 200'000) + repeated("</a>", 200'000)}});
    ASSERT_TRUE(assets.enqueue(folder));
    // There is nothing to compare here: code that recursed once per level, 200000 deep, would
    // crash the test while loading or purging.
    load();
    assets.purge();
}

TEST_F(Assets, ReportsNothingAfterACancelAPurgeOrTheEndOfTheScope) {
    write({{"a.txt", "a"}});
    int reports = 0;
    const auto begin = [&](Scope& scope) {
        ASSERT_TRUE(assets.enqueue(folder));
        assets.load(scope, [&](double) { ++reports; });
        // With files queued, load() must not finish within the call, or there would be nothing
        // left to cancel.
        EXPECT_TRUE(assets.isLoading());
    };
    begin(stage.scope());
    assets.cancel();
    EXPECT_FALSE(assets.isLoading());
    {
        Scope screen(stage.scope());
        begin(screen);
    }
    EXPECT_FALSE(assets.isLoading());
    begin(stage.scope());
    assets.purge();
    // Gives all three abandoned loads the chance to report, which would show in the shared
    // counter.
    stage.runTicks(5);
    EXPECT_EQ(reports, 0);
    EXPECT_FALSE(assets.bytes("a"));
}

TEST_F(Assets, ShowsAPlaceholderForWhatIsMissing) {
    Texture texture;
    const std::string log =
        logOf([&] { texture = assets.texture("none"), assets.texture("none"), assets.sound("none"); });
    EXPECT_TRUE(texture);
    // The second request for the picture adds no line, but the sound of the same name does, since
    // the name spaces are separate.
    EXPECT_EQ(log, "Missing picture none\nMissing sound none\n");
}
