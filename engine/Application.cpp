#include "engine/Application.h"

#include "engine/device/Device.h"
#include "engine/display/Renderer.h"
#include "engine/draw/OpenGl.h"
#include "engine/FramePace.h"
#include "engine/log.h"

#include <SDL.h>
#include <SDL_image.h>

#include <array>
#include <stdexcept>

namespace {

struct Closer {
    void operator()(SDL_Window* window) const { SDL_DestroyWindow(window); }
    void operator()(void* context) const { SDL_GL_DeleteContext(context); }
};

// The size of the stage, or less on a small desktop. Otherwise the lowest buttons would lie below its edge, and the
// window's title above, so that the player couldn't move the window.
Size fittingSize() {
    constexpr double frame = 0.1;  // the share of the desktop's height that a title and borders may take
    SDL_Rect desktop;
    if (SDL_GetDisplayUsableBounds(0, &desktop) != 0) return Stage::size;
    const double scale = std::min({1., desktop.w / Stage::size.width, desktop.h * (1 - frame) / Stage::size.height});
    return {std::floor(Stage::size.width * scale), std::floor(Stage::size.height * scale)};
}

// A window that OpenGL draws in.
struct Screen {
    std::unique_ptr<SDL_Window, Closer> window;
    std::unique_ptr<void, Closer> context;

    struct Kind {
        // SDL's hint to use EGL on X11. It is "1" for OpenGL ES, since some drivers can't create a context for ES
        // through GLX.
        const char* egl;
        int profile, major, minor;
        int samples;  // samples in each pixel; they smooth the edges of turned pictures
    };

    explicit Screen(const std::string& title) {
        std::string why;
        for (const Kind& kind : {Kind{"1", SDL_GL_CONTEXT_PROFILE_ES, 2, 0, 4},
                                 {"1", SDL_GL_CONTEXT_PROFILE_ES, 2, 0, 0},
                                 {"0", SDL_GL_CONTEXT_PROFILE_COMPATIBILITY, 2, 1, 0}}) {
            if (open(title, kind)) return;
            why += std::string("\n") + SDL_GetError();
        }
        throw std::runtime_error("The graphics driver can't open a window with OpenGL:" + why);
    }

    ~Screen() {
        context.reset();
        window.reset();
        SDL_QuitSubSystem(SDL_INIT_VIDEO);
    }

    bool open(const std::string& title, const Kind& kind) {
        SDL_QuitSubSystem(SDL_INIT_VIDEO);
        SDL_SetHint(SDL_HINT_VIDEO_X11_FORCE_EGL, kind.egl);
        SDL_SetHint(SDL_HINT_TOUCH_MOUSE_EVENTS, "0");  // otherwise each finger would tap a second time, as a mouse
        SDL_SetHint(SDL_HINT_MOUSE_TOUCH_EVENTS, "0");
        SDL_SetHint(SDL_HINT_VIDEO_MINIMIZE_ON_FOCUS_LOSS, "0");
        SDL_SetHint(SDL_HINT_MOUSE_FOCUS_CLICKTHROUGH, "1");  // the click that brings the window forward is a tap, too
        if (SDL_InitSubSystem(SDL_INIT_VIDEO) != 0) return false;
        SDL_GL_SetAttribute(SDL_GL_CONTEXT_PROFILE_MASK, kind.profile);
        SDL_GL_SetAttribute(SDL_GL_CONTEXT_MAJOR_VERSION, kind.major);
        SDL_GL_SetAttribute(SDL_GL_CONTEXT_MINOR_VERSION, kind.minor);
        // Without a display, the processor draws. Smooth edges would double its time.
        const int samples = std::string_view(SDL_GetCurrentVideoDriver()) == "offscreen" ? 0 : kind.samples;
        SDL_GL_SetAttribute(SDL_GL_MULTISAMPLEBUFFERS, samples > 0);
        SDL_GL_SetAttribute(SDL_GL_MULTISAMPLESAMPLES, samples);
        const auto [width, height] = fittingSize();
        window.reset(SDL_CreateWindow(title.c_str(), SDL_WINDOWPOS_CENTERED, SDL_WINDOWPOS_CENTERED, int(width),
                                      int(height),
                                      SDL_WINDOW_OPENGL | SDL_WINDOW_RESIZABLE | SDL_WINDOW_ALLOW_HIGHDPI));
        if (window) context.reset(SDL_GL_CreateContext(window.get()));
        if (!context) window.reset();
        return context != nullptr;
    }
};

Key keyOf(SDL_Keysym pressed) {
    const bool command = pressed.mod & (KMOD_CTRL | KMOD_GUI);
    // On a keyboard for another script, such as Thai, the keys for commands are those with the Latin letters.
    const bool latin = pressed.sym < 0x80 || pressed.sym & SDLK_SCANCODE_MASK;
    switch (latin ? pressed.sym : SDL_GetKeyFromName(SDL_GetScancodeName(pressed.scancode))) {
        case SDLK_SPACE:
            return Key::space;
        case SDLK_RETURN:
        case SDLK_KP_ENTER:
            return Key::enter;
        case SDLK_TAB:
            return Key::tab;
        case SDLK_AC_BACK:  // the back key of a phone
        case SDLK_ESCAPE:
            return Key::escape;
        case SDLK_BACKSPACE:
            return Key::backspace;
        case SDLK_DELETE:
            return Key::remove;
        case SDLK_LEFT:
            return Key::left;
        case SDLK_RIGHT:
            return Key::right;
        case SDLK_UP:
            return Key::up;
        case SDLK_DOWN:
            return Key::down;
        case SDLK_HOME:
            return Key::home;
        case SDLK_END:
            return Key::end;
        case SDLK_c:
            return command ? Key::copy : Key::other;
        case SDLK_x:
            return command ? Key::cut : Key::other;
        case SDLK_v:
            return command ? Key::paste : Key::other;
        case SDLK_a:
            return command ? Key::all : Key::other;
        default:
            return Key::other;
    }
}

}  // namespace

struct Application::State {
    explicit State(const std::string& title) : screen(title) { meetDriver(); }

    void meetDriver() { gl = std::make_unique<OpenGl>(Stage::size, SDL_GL_GetProcAddress); }
    OpenGl::View view() const;
    Point onStage(double windowX, double windowY) const;
    SDL_Rect inWindow(const Rect& onStage) const;
    void draw(OpenGl::Missing);

    void take(const SDL_Event&);
    void takeFinger(const SDL_TouchFingerEvent&);
    void takeKey(const SDL_KeyboardEvent&);
    void takeFocus(bool gained);

    Screen screen;
    std::unique_ptr<OpenGl> gl;
    Canvas canvas;
    Stage stage;
    std::vector<SDL_FingerID> fingers;  // the stage calls the first of these finger 1, since the mouse is finger 0
    bool running = false;
};

Application::Application(const std::string& title) : state(std::make_unique<State>(title)) {
    SDL_StopTextInput();
    state->stage.focusChanged.connect(state->stage.scope(), [s = state.get()](Node* field) {
        if (!field) return SDL_StopTextInput();  // also hides a phone's keyboard
        const SDL_Rect place = s->inWindow(field->bounds(s->stage.root()));
        SDL_SetTextInputRect(&place);  // so that the keyboard doesn't cover the field, and suggestions stand beside it
        SDL_StartTextInput();
    });
    state->stage.copied.connect(state->stage.scope(),
                                [](const std::string& text) { SDL_SetClipboardText(text.c_str()); });
}

Application::~Application() = default;

Stage& Application::stage() { return state->stage; }
void Application::quit() { state->running = false; }
Application::Counters Application::counters() const {
    return {int(state->canvas.batches().size()), int(state->canvas.vertices().size() / 4)};
}

void Application::run() {
    State& s = *state;
    const bool paced = SDL_GL_SetSwapInterval(1) == 0;
    FramePace pace;
    double last = device::seconds();
    for (s.running = true; s.running;) {
        for (SDL_Event event; SDL_PollEvent(&event);) s.take(event);
        const double now = device::seconds(), passed = now - std::exchange(last, now);
        const int ticks = pace.ticks(passed);
        s.stage.ticker().drop(passed - double(ticks) / ticksPerSecond);
        for (int left = ticks; left > 0; --left) s.stage.ticker().tick(left == 1);
        s.draw(OpenGl::Missing::asThumbnails);
        SDL_GL_SwapWindow(s.screen.window.get());
        // For hidden windows and with some drivers, swapping the buffers doesn't wait for the display, so this loop
        // pauses by itself.
        if (!paced || device::seconds() - now < .002) SDL_Delay(8);
    }
}

Pixels Application::takePicture(Seen seen) {
    state->draw(seen == Seen::whole ? OpenGl::Missing::awaited : OpenGl::Missing::asThumbnails);
    return state->gl->read(state->view());
}

bool Application::savePicture(const std::filesystem::path& png) {
    Pixels picture = this->takePicture();
    SDL_Surface* surface = SDL_CreateRGBSurfaceWithFormatFrom(picture.bytes.data(), picture.width, picture.height, 32,
                                                              picture.width * 4, SDL_PIXELFORMAT_ABGR8888);
    const bool saved = surface && IMG_SavePNG(surface, png.c_str()) == 0;
    SDL_FreeSurface(surface);
    if (!saved) logLine("Can't write " + png.string() + ": " + SDL_GetError());
    return saved;
}

// The place of the stage in the window: in the middle, and as large as possible.
OpenGl::View Application::State::view() const {
    int width, height;
    SDL_GL_GetDrawableSize(screen.window.get(), &width, &height);
    const double scale = std::min(width / Stage::size.width, height / Stage::size.height);
    const int w = int(std::lround(Stage::size.width * scale)), h = int(std::lround(Stage::size.height * scale));
    return {(width - w) / 2, (height - h) / 2, w, h};
}

Point Application::State::onStage(double windowX, double windowY) const {
    int width, height, pixelsAcross, pixelsDown;
    SDL_GetWindowSize(screen.window.get(), &width, &height);
    SDL_GL_GetDrawableSize(screen.window.get(), &pixelsAcross, &pixelsDown);
    const OpenGl::View v = view();
    const int top = pixelsDown - v.y - v.height;
    return {(windowX * pixelsAcross / width - v.x) * Stage::size.width / v.width,
            (windowY * pixelsDown / height - top) * Stage::size.height / v.height};
}

SDL_Rect Application::State::inWindow(const Rect& place) const {
    const Point from = onStage(0, 0), to = onStage(1000, 1000);
    const double across = 1000 / (to.x - from.x), down = 1000 / (to.y - from.y);
    return {int((place.x - from.x) * across), int((place.y - from.y) * down), int(place.width * across),
            int(place.height * down)};
}

void Application::State::draw(OpenGl::Missing missing) {
    const OpenGl::View v = view();
    Renderer(canvas).draw(stage.root(), Stage::size, v.width / Stage::size.width);
    gl->draw(canvas, v, missing);
}

void Application::State::take(const SDL_Event& event) {
    switch (event.type) {
        case SDL_QUIT:
            running = false;
            break;
        case SDL_MOUSEBUTTONDOWN:
            if (event.button.button == SDL_BUTTON_LEFT) stage.press(onStage(event.button.x, event.button.y));
            break;
        case SDL_MOUSEBUTTONUP:
            if (event.button.button == SDL_BUTTON_LEFT) stage.release();
            break;
        case SDL_MOUSEMOTION:
            if (event.motion.state & SDL_BUTTON_LMASK)
                stage.move(onStage(event.motion.x, event.motion.y));
            else
                stage.hover(onStage(event.motion.x, event.motion.y));
            break;
        case SDL_MOUSEWHEEL:
            if (event.wheel.y != 0) stage.turnWheel(onStage(event.wheel.mouseX, event.wheel.mouseY), -event.wheel.y);
            break;
        case SDL_FINGERDOWN:
        case SDL_FINGERMOTION:
        case SDL_FINGERUP:
            takeFinger(event.tfinger);
            break;
        case SDL_KEYDOWN:
            takeKey(event.key);
            break;
        case SDL_TEXTINPUT:
            stage.pressKey({Key::other, false, false, event.text.text});
            break;
        case SDL_WINDOWEVENT:
            if (event.window.event == SDL_WINDOWEVENT_FOCUS_LOST) takeFocus(false);
            if (event.window.event == SDL_WINDOWEVENT_FOCUS_GAINED) takeFocus(true);
            break;
        case SDL_DROPFILE:
            // Arguments from another application that has launched this one come as a dropped file without a window. If
            // a player drops a file onto the window, the event names the window.
            if (event.drop.windowID == 0) device::launched(event.drop.file);
            SDL_free(event.drop.file);
            break;
        case SDL_RENDER_DEVICE_RESET:
            meetDriver();
            break;  // a phone took the driver's context away, and all textures with it
    }
}

void Application::State::takeFinger(const SDL_TouchFingerEvent& finger) {
    int width, height;
    SDL_GetWindowSize(screen.window.get(), &width, &height);
    const Point at = onStage(double(finger.x) * width, double(finger.y) * height);
    constexpr SDL_FingerID nobody = -1;
    auto place = std::find(fingers.begin(), fingers.end(), finger.type == SDL_FINGERDOWN ? nobody : finger.fingerId);
    if (place == fingers.end()) {
        if (finger.type != SDL_FINGERDOWN) return;
        place = fingers.insert(place, nobody);
    }
    const int number = int(place - fingers.begin()) + 1;
    if (finger.type == SDL_FINGERDOWN) {
        *place = finger.fingerId;
        stage.press(at, number);
    } else if (finger.type == SDL_FINGERMOTION) {
        stage.move(at, number);
    } else {
        *place = nobody;
        stage.release(number);
    }
}

void Application::State::takeKey(const SDL_KeyboardEvent& event) {
    const Key key = keyOf(event.keysym);
    // While the player types, keys that write a character are ignored here, since they also arrive as text.
    if (SDL_IsTextInputActive() && (key == Key::space || key == Key::other)) return;
    if (event.repeat && key == Key::space) return;  // a space key held down must not tap a button again and again
    KeyPress press{key, bool(event.keysym.mod & KMOD_SHIFT), bool(event.keysym.mod & KMOD_CTRL), {}};
    if (key == Key::paste) {
        char* clipboard = SDL_GetClipboardText();
        press.text = clipboard;
        SDL_free(clipboard);
    }
    stage.pressKey(press);
}

void Application::State::takeFocus(bool gained) {
    if (!gained) stage.cancelTouches();
    gained ? device::activated() : device::deactivated();
}
