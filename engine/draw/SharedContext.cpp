/*
 * Makes an EGL context that shares textures with the one current in the constructing thread, so
 * that context must be current at that time. If a function, a context or a configuration is
 * lacking, `context` stays EGL_NO_CONTEXT and `enter` returns false. A thread calls `enter` before
 * its work and `leave` after it.
 */
#include "engine/draw/SharedContext.h"

SharedContext::SharedContext(OpenGl::FindFunction find) {
    const auto get = [find]<class Function>(Function& function, const char* name) {
        function = reinterpret_cast<Function>(find(name));
        return function != nullptr;
    };
    PFNEGLGETCURRENTDISPLAYPROC currentDisplay;
    PFNEGLGETCURRENTCONTEXTPROC currentContext;
    PFNEGLQUERYCONTEXTPROC query;
    PFNEGLCHOOSECONFIGPROC choose;
    PFNEGLCREATECONTEXTPROC create;
    if (!get(currentDisplay, "eglGetCurrentDisplay") || !get(currentContext, "eglGetCurrentContext") ||
        !get(query, "eglQueryContext") || !get(choose, "eglChooseConfig") || !get(create, "eglCreateContext") ||
        !get(makeCurrent, "eglMakeCurrent") || !get(destroy, "eglDestroyContext") || !get(release, "eglReleaseThread"))
        return;
    const EGLContext drawing = currentContext();
    if (drawing == EGL_NO_CONTEXT) return;  // this driver doesn't use EGL
    display = currentDisplay();
    EGLint number = 0, found = 0;
    // The query gives only the configuration's number, so `choose` has to find the configuration
    // itself by that number.
    query(display, drawing, EGL_CONFIG_ID, &number);
    const EGLint same[] = {EGL_CONFIG_ID, number, EGL_NONE}, version[] = {EGL_CONTEXT_CLIENT_VERSION, 2, EGL_NONE};
    EGLConfig config;
    if (choose(display, same, &config, 1, &found) && found > 0) context = create(display, config, drawing, version);
}

SharedContext::~SharedContext() {
    if (context != EGL_NO_CONTEXT) destroy(display, context);
}

bool SharedContext::enter() const {
    // Textures need no surface to draw on. Where the driver insists on one, this call fails and
    // `enter` returns false.
    return context != EGL_NO_CONTEXT && makeCurrent(display, EGL_NO_SURFACE, EGL_NO_SURFACE, context);
}

void SharedContext::leave() const {
    if (context == EGL_NO_CONTEXT) return;
    // EGL doesn't really destroy a context while it is current in a thread, so the thread lets go
    // of it first.
    makeCurrent(display, EGL_NO_SURFACE, EGL_NO_SURFACE, EGL_NO_CONTEXT);
    release();
}
